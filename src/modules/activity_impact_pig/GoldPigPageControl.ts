import { UI_ViewGoldPigPage } from '@/guicode/viewuicode/activity_impact_pig'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { single } from '@/utils/single'
import { goldPigScenes } from './scenes'
import { showPig } from './showPig'
import { VoImpactGoldPigControl } from './vos/VoImpactGoldPigControl'

/** The pig in the hub. */
export class GoldPigPageControl extends EventPage<UI_ViewGoldPigPage> {
  static readonly getInstance = single(() => new GoldPigPageControl(UI_ViewGoldPigPage, goldPigScenes.page))

  protected override draw(): void {
    const pig = VoImpactGoldPigControl.getInstance().pigOf(this.activityID)
    if (!pig) return
    this.view.m_txt_line.visible = !pig.m_isLastBattle
    showPig(this, this.view.m_item_pig, pig)
  }
}
