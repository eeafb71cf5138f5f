import { UI_ViewActivityBraveTreasureShop } from '@/guicode/viewuicode/activity_brave_treasure'
import { EventType } from '@/modules/activitys/EventType'
import { gearsOf } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { single } from '@/utils/single'
import { braveScenes } from './scenes'

/** Sells the tickets of the draw. */
export class ActivityBraveTreasureShopControl extends EventPage<UI_ViewActivityBraveTreasureShop> {
  static readonly getInstance = single(
    () => new ActivityBraveTreasureShopControl(UI_ViewActivityBraveTreasureShop, braveScenes.shop),
  )

  protected override draw(): void {
    showGears(this.view.m_list_shop, gearsOf(EventType.braveTreasurePacks), { guard: false })
  }
}
