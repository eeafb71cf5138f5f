import { ImageSprite } from '@/engine/ImageSprite'
import { Sprite } from '@/engine/Sprite'
import { single } from '@/utils/single'
import { Camp } from '../../kinds'
import { PveMapControl } from '../../map/PveMapControl'
import { HEIGHT } from '../../rules'
import type { VORole } from '../../vos/VORole'
import { BattleFrames, type Moving } from '../BattleFrames'
import { BattleScreen } from '../BattleScreen'
import { RoleBase } from '../RoleBase'
import { framesOf, showFrame } from './sheets'

const LASTS_MS = 600
/** More would only dazzle: what else is struck shows it. */
const MOST = 8
/** The rival's are paler. */
const RIVALS = 0.5
/** In this share of its time a beam stands; then it fades. */
const STANDS = 0.5
/** In the sheet's own size. */
const WIDTH = 0.45
const HEAD = 0.7
/** The skill's disc, above the tower's foot. */
const DISC_HEIGHT = 84
const DEGREES = 180 / Math.PI

interface Beam {
  readonly body: Sprite
  readonly tail: ImageSprite
  readonly head: ImageSprite
  age: number
  strength: number
}

/** A player's skill is seen to go from its disc to the units that it reaches on their own side, at the moment when it does. */
export class SkillBeams implements Moving {
  static readonly getInstance = single(() => new SkillBeams())

  private readonly shown: Beam[] = []
  private readonly spare: Beam[] = []

  reach(camp: number, unit: VORole): void {
    const tower = PveMapControl.getInstance().getPlayerAvatar(camp)
    const ray = framesOf('shots', 'ray')[0]
    if (!tower || !ray || unit.campId !== camp || this.shown.length >= MOST) return
    const beam = this.spare.pop() ?? make()
    const { x, y } = RoleBase.of(unit) ?? unit
    const [wayX, wayY] = [x - tower.x, y - HEIGHT.hit - (tower.y - DISC_HEIGHT)]
    const { body, tail, head } = beam
    beam.age = 0
    beam.strength = body.alpha = camp === Camp.own ? 1 : RIVALS
    showFrame(tail, ray)
    tail.pivot(tail.width / 2, tail.height).scale(WIDTH, Math.hypot(wayX, wayY) / tail.height)
    showFrame(head, framesOf('shots', 'fireball')[0]).scale(HEAD)
    body.pos(x, y - HEIGHT.hit).rotation = Math.atan2(wayY, wayX) * DEGREES - 90
    BattleScreen.getInstance().m_viewPveContainer.addToTopLayer(body)
    this.shown.push(beam)
    BattleFrames.getInstance().addMoving(this)
  }

  move(elapsedMs: number): void {
    for (const beam of [...this.shown]) {
      beam.age += elapsedMs
      const left = 1 - beam.age / LASTS_MS
      beam.body.alpha = beam.strength * Math.min(1, left / (1 - STANDS))
      if (left <= 0) this.remove(beam)
    }
    if (!this.shown.length) BattleFrames.getInstance().removeMoving(this)
  }

  clear(): void {
    for (const beam of [...this.shown]) this.remove(beam)
    BattleFrames.getInstance().removeMoving(this)
  }

  private remove(beam: Beam): void {
    this.shown.splice(this.shown.indexOf(beam), 1)
    beam.body.removeSelf()
    this.spare.push(beam)
  }
}

function make(): Beam {
  const body = Object.assign(new Sprite(), { name: 'SkillBeam', touchable: false })
  return {
    body,
    tail: body.addChild(new ImageSprite()),
    head: body.addChild(new ImageSprite()),
    age: 0,
    strength: 1,
  }
}
