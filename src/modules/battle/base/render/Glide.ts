import { BattleLoop } from '../BattleLoop'
import type { MapPoint } from '../map/MonsterPath'

/** Where a record is drawn: between its places at the last two ticks. */
export class Glide implements MapPoint {
  x = 0
  y = 0

  private seenTick = -1
  private fromX = 0
  private fromY = 0
  private toX = 0
  private toY = 0

  /** It is there at once, and takes the next place without the way there. */
  jump({ x, y }: MapPoint): void {
    this.x = x
    this.y = y
    this.seenTick = -1
  }

  follow(record: MapPoint): void {
    const { ticks, fraction } = BattleLoop.getInstance()
    if (ticks !== this.seenTick) {
      const { x, y } = record
      // Of several ticks in one frame only the last one's share of the way is left.
      const behind = this.seenTick < 0 ? 0 : 1 / (ticks - this.seenTick)
      this.fromX = x + (this.toX - x) * behind
      this.fromY = y + (this.toY - y) * behind
      this.toX = x
      this.toY = y
      this.seenTick = ticks
    }
    this.x = this.fromX + (this.toX - this.fromX) * fraction
    this.y = this.fromY + (this.toY - this.fromY) * fraction
  }
}
