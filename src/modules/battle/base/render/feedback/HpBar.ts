import { ImageSprite } from '@/engine/ImageSprite'
import { Sprite } from '@/engine/Sprite'
import type { VOMonster } from '../../vos/VOMonster'
import { framesOf, SHEET_SCALE, showFrame } from './sheets'

/** Half the length of a filling, in points. */
const HALF = 21
/** The share of the bar by which the white rest of a hit melts in a millisecond. */
const MELTING = 0.0012
const SCALE = { usual: 0.78, boss: 1.3 }
/** Points between two bars. */
const ROOM = { x: 34, y: 15 }

/** A monster's hit points, under its shield. */
export class HpBar extends Sprite {
  private readonly ground = this.addChild(new ImageSprite())
  private readonly lost = this.addChild(new ImageSprite())
  private readonly life = this.addChild(new ImageSprite())
  private readonly shield = this.addChild(new ImageSprite())

  private lifeShare = 1
  /** The life before the last hits: it melts towards what is left. */
  private lostShare = 1
  private shieldShare = 1

  /** What it shows, from 0 to 1. */
  get shares(): { life: number; shield: number } {
    return { life: this.life.scaleX / SHEET_SCALE, shield: this.shield.scaleX / SHEET_SCALE }
  }

  reset(isBoss: boolean): this {
    showFrame(this.ground, framesOf('bars', 'ground')[0])
    fromLeft(this.lost, 'lost')
    fromLeft(this.life, 'life')
    fromLeft(this.shield, 'shield')
    this.lifeShare = this.lostShare = this.shieldShare = 1
    this.visible = false
    return this.scale(isBoss ? SCALE.boss : SCALE.usual)
  }

  /** Whether one that was there before shows in the same place: of a heap of bars none could be read. */
  get isCovered(): boolean {
    const { children } = this.parent!
    for (let at = 0; children[at] !== this; at++) {
      const { visible, x, y } = children[at]
      if (visible && Math.abs(x - this.x) < ROOM.x && Math.abs(y - this.y) < ROOM.y) return true
    }
    return false
  }

  follow(monster: VOMonster): void {
    const life = shareOf(monster.hp, monster.hp_max)
    const shield = shareOf(monster.shield, monster.shield_max)
    if (life !== this.lifeShare) this.life.scaleX = life * SHEET_SCALE
    if (shield !== this.shieldShare) this.shield.scaleX = shield * SHEET_SCALE
    this.lifeShare = life
    this.shieldShare = shield
  }

  melt(elapsedMs: number): void {
    if (this.lostShare === this.lifeShare) return
    this.lostShare = Math.max(this.lifeShare, this.lostShare - MELTING * elapsedMs)
    this.lost.scaleX = this.lostShare * SHEET_SCALE
  }
}

const shareOf = (value: number, most: number): number =>
  value > 0 && most > 0 ? Math.min(value / most, 1) : 0

/** It shrinks towards its left end. */
function fromLeft(filling: ImageSprite, film: string): void {
  showFrame(filling, framesOf('bars', film)[0])
  filling.pivot(filling.pivotX - HALF / SHEET_SCALE, filling.pivotY).x = -HALF
}
