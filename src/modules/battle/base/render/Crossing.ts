import { eases } from '@/engine/ease'
import { ImageSprite } from '@/engine/ImageSprite'
import type { Sprite } from '@/engine/Sprite'
import { Camp, opposite } from '../kinds'
import type { MapPoint } from '../map/MonsterPath'
import { PveWaveControl } from '../PveWaveControl'
import type { VOMonster } from '../vos/VOMonster'
import { VOPveControl } from '../vos/VOPveControl'
import { areEffectsWeakened } from './BoneEffect'
import { overField } from './feedback/overField'
import { framesOf, showFrame } from './feedback/sheets'

/**
 * A beginner should notice that beaten monsters set out again on the other path. Whoever knows isn't disturbed, nor is anybody
 * once the boards under the way are full. A few in each battle are enough: one after another, they would hide the heroes.
 */
const BEGINNER = { trophies: 300, waves: 2, times: 6 }
const LOUD = { ms: 1000, size: 1.6, alpha: 1 }
/** Heroes show through, and nobody takes it for one that walks across the board. */
const QUIET = { ms: 700, size: 0.8, alpha: 0.65 }
/** The light around it, and how far that is drawn out behind. */
const GLOW = { size: 0.7, tail: 1.8, height: 22 }
/** In this part of its way it is far from both paths. */
const MIDDLE = { from: 0.5, to: 0.75 }
/** It flies above all others. */
const ABOVE = 10_000
const DEGREES = 180 / Math.PI

/** Where the last monster of each sort fell, by camp. */
const falls = [new Map<number, MapPoint>(), new Map<number, MapPoint>()]

/** How many a beginner has seen in this battle. */
let seen = 0

/** The way of a beaten monster over to the other path. It is only drawn: for the battle it stands there already. */
export class Crossing {
  /** The one that the player has sent, in the middle of its way. */
  static sent: Sprite | undefined

  glow: ImageSprite | undefined
  private from: MapPoint | undefined
  private style = QUIET
  private passed = 0

  constructor(private readonly figure: Sprite) {}

  /** Notes where a monster fell: where it was drawn, which in a crowd is beside its place. */
  static fell({ campId, csvMonsterData: { id, isAddMonster } }: VOMonster, { x, y }: MapPoint): void {
    if (isAddMonster) falls[campId - 1].set(id, { x, y })
  }

  static forget(): void {
    for (const places of falls) places.clear()
    seen = 0
    Crossing.sent = undefined
  }

  get isUnderWay(): boolean {
    return !!this.from
  }

  begin({ campId, csvMonsterData: { id } }: VOMonster): void {
    this.from = falls[opposite(campId) - 1].get(id)
    if (!this.from) return
    const isLoud = isForBeginner() && !areEffectsWeakened()
    this.passed = 0
    this.style = isLoud ? LOUD : QUIET
    this.figure.zOrder = ABOVE
    this.figure.alpha = this.style.alpha
    if (!isLoud) return
    seen++
    const film = campId === Camp.own ? 'menace' : 'revenge'
    this.glow ??= new ImageSprite()
    showFrame(this.glow, framesOf('shots', film)[0]).pos(0, -GLOW.height)
    this.figure.addChild(this.glow.scale(GLOW.size, GLOW.size * GLOW.tail))
  }

  /** The figure stands at its end already. */
  move(elapsedMs: number, isSent: boolean): void {
    const { figure, from, glow, style } = this
    if (!from) return
    this.passed += elapsedMs
    const time = this.passed / style.ms
    if (time >= 1) {
      this.end()
      return
    }
    const { x, y } = figure
    const way = eases.smooth(time)
    // Most fall beside the edge of the screen, and begin there again: between that they turn towards the middle.
    const aside = overField.width / 2
    const middle = (from.y + y) / 2
    figure.pos(bent(from.x, aside, x, way), bent(from.y, middle, y, way))
    figure.scale(1 + 4 * (style.size - 1) * time * (1 - time))
    if (glow)
      glow.rotation = Math.atan2(slope(from.y, middle, y, way), slope(from.x, aside, x, way)) * DEGREES - 90
    if (isSent) Crossing.sent = time > MIDDLE.from && time < MIDDLE.to ? figure : undefined
  }

  end(): void {
    if (!this.from) return
    this.from = undefined
    this.glow?.removeSelf()
    this.figure.scale(1).alpha = 1
    if (Crossing.sent === this.figure) Crossing.sent = undefined
  }
}

const isForBeginner = (): boolean =>
  seen < BEGINNER.times &&
  VOPveControl.getInstance().m_playerInfoMe.roleInfo.score < BEGINNER.trophies &&
  PveWaveControl.getInstance().getWave() < BEGINNER.waves

/** A way from one number to another, drawn towards a third. */
const bent = (from: number, aside: number, to: number, way: number): number =>
  (1 - way) ** 2 * from + 2 * way * (1 - way) * aside + way ** 2 * to

const slope = (from: number, aside: number, to: number, way: number): number =>
  (1 - way) * (aside - from) + way * (to - aside)
