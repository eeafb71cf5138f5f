/*
 * Keeps a button wandering over a region: the constructor sets it on a random edge point, and each
 * flight starts the next when it ends, until remove is called.
 */
import { clock } from '@/engine/clock'
import { tweens } from '@/engine/Tweens'
import { UI_ButtonArea } from '@/guicode/viewuicode/basic_component'
import { setting } from '@/modules/utils/setting'
import type { UIObject } from '@/uikit/UIObject'
import { RandomUtils } from '@/utils/RandomUtils'

const MS_PER_POINT = 20

/** An entrance that flies from edge to edge of a region, beside which it stands in their parent. */
export class AreaButton {
  readonly renderSelf = UI_ButtonArea.createInstance()

  constructor(private readonly region: UIObject) {
    const { x, y } = this.edgePoint()
    region.parent!.addChild(this.renderSelf).setXY(x, y)
    this.fly()
  }

  remove(): void {
    // Flights must be stopped first, as the end of one would start another on the disposed button.
    tweens.clearAll(this.renderSelf)
    this.renderSelf.dispose()
  }

  private fly(): void {
    const { renderSelf: view } = this
    const goal = this.edgePoint()
    const pace = setting('activity_red_packet_tween_time')
    // Time grows with distance, so the speed stays even: 300 points at 20 ms take 6 seconds.
    const ms = Math.trunc(Math.hypot(goal.x - view.x, goal.y - view.y)) * (pace > 0 ? pace : MS_PER_POINT)
    tweens.to(view, goal, ms, 'linear', () => this.fly())
  }

  private edgePoint(): { x: number; y: number } {
    const { region, renderSelf: view } = this
    const along = clock.random()
    const sides = [
      [along, 0],
      [1, along],
      [along, 1],
      [0, along],
    ]
    const [x, y] = sides[RandomUtils.randomMinMaxInt(0, 3)]
    // The button's own size is taken off, so in a region 500 wide a button of 100 moves between 0
    // and 400.
    return { x: region.x + x * (region.width - view.width), y: region.y + y * (region.height - view.height) }
  }
}
