import { LayerControl } from '@/common/layers/LayerControl'
import type { Point } from '@/engine/Point'
import { UI_ItemMoveEffect } from '@/guicode/viewuicode/game_items'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { single } from '@/utils/single'
import { counterOf, middleOf, placeAround } from '../flyItem/counters'
import { greetLanding } from '../flyItem/greetLanding'

const ICONS = [1, 2, 3, 4, 5] as const

/** Five icons fly from what was tapped to the reward's counter. */
export class DropItemMoveControl {
  static readonly getInstance = single(() => new DropItemMoveControl())

  private readonly spare: UI_ItemMoveEffect[] = []

  /** From a point of the stage. False for a reward that has no counter on the screen. */
  dropItemMove(from: Point, item: VOItemBase): boolean {
    const counter = counterOf(item)
    if (!counter || !item.count) return false
    const effect = this.spare.pop() ?? UI_ItemMoveEffect.createInstance()
    effect.touchable = false
    LayerControl.getInstance().addToTopLayer(effect)
    const start = placeAround(effect, from)
    const end = placeAround(effect, middleOf(counter.target!))
    effect.setXY(start.x, start.y)
    for (const number of ICONS) {
      const icon = effect[`m_item_${number}`]
      icon.icon = item.getIcon()
      icon.t_effect.play()
      effect.t_effect.setLabel(`frame_end${number}`, end.x - start.x, end.y - start.y)
    }
    HomeTopBarControl.getInstance().awaitLanding(effect.t_effect.duration)
    effect.t_effect.play(() => {
      effect.removeFromParent()
      this.spare.push(effect)
      counter.landed()
      greetLanding(counter.target!)
    })
    return true
  }
}
