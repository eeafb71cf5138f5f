import type { Sprite } from '@/engine/Sprite'
import { BattleLoop } from '../BattleLoop'
import type { MapPoint } from '../map/MonsterPath'

/**
 * Where a record is drawn: between its places at the last two ticks. These numbers change in every frame. They stand in a
 * small class of their own for the reason that `Spot` of `engine/SpriteLook.ts` tells.
 */
export class Glide {
  /** Its way in the last tick. */
  wayX = 0
  wayY = 0

  private seenTick = -1
  private toX = 0
  private toY = 0

  /** It is there at once, and takes the next place without the way there. */
  jump(x: number, y: number): void {
    this.toX = x
    this.toY = y
    this.wayX = this.wayY = 0
    this.seenTick = -1
  }

  /** After a tick: sets out for where the record is now. */
  follow({ x, y }: MapPoint): void {
    const { ticks } = BattleLoop.getInstance()
    if (ticks === this.seenTick) return
    // Of several ticks in one frame only the last one's share of the way is left.
    const share = this.seenTick < 0 ? 0 : 1 / (ticks - this.seenTick)
    this.wayX = (x - this.toX) * share
    this.wayY = (y - this.toY) * share
    this.toX = x
    this.toY = y
    this.seenTick = ticks
  }

  /** In every frame: takes the sprite along. */
  move(sprite: Sprite): void {
    const { ticks, fraction } = BattleLoop.getInstance()
    // It may not have heard of the last tick yet, and goes straight on meanwhile.
    const left = this.seenTick < 0 ? 1 : this.seenTick + 1 - ticks - fraction
    sprite.pos(this.toX - this.wayX * left, this.toY - this.wayY * left)
  }
}
