/*
 * Draws the gift packs into a single list. They are looked up by their own event type, not by the
 * activity of this page, and are fetched anew at each draw.
 */
import { UI_ViewGodAndDevilActivity } from '@/guicode/viewuicode/activity_god_and_devil'
import { EventType } from '@/modules/activitys/EventType'
import { gearsOf } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { single } from '@/utils/single'
import { godScenes } from '../scenes'

/** The event's gift packs. */
export class GodVsDemonShopControl extends EventPage<UI_ViewGodAndDevilActivity> {
  static readonly getInstance = single(
    () => new GodVsDemonShopControl(UI_ViewGodAndDevilActivity, godScenes.packs),
  )

  protected override draw(): void {
    showGears(this.view.m_list_activity, gearsOf(EventType.godPacks), { guard: false })
  }
}
