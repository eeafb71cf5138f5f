import { UI_ViewGodAndDevilActivity } from '@/guicode/viewuicode/activity_god_and_devil'
import { gearsOf } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { single } from '@/utils/single'
import { godScenes } from '../scenes'
import { GodPart } from '../vos/VoActivityGodAndDemonControl'

/** The event's gift packs. */
export class GodVsDemonShopControl extends EventPage<UI_ViewGodAndDevilActivity> {
  static readonly getInstance = single(
    () => new GodVsDemonShopControl(UI_ViewGodAndDevilActivity, godScenes.packs),
  )

  protected override draw(): void {
    showGears(this.view.m_list_activity, gearsOf(GodPart.packs), { guard: false })
  }
}
