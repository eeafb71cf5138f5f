import { PanelControl } from '@/common/scene/PanelControl'
import { type UI_ItemAreaButton, UI_ViewGiftButton } from '@/guicode/viewuicode/game_homepage'
import type { ButtonAreaTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { AreaButtonsControl } from '../areabtn/AreaButtonsControl'
import { homeScenes } from '../scenes'
import { VoGiftButtonControl } from './vos/VoGiftButtonControl'

/** The gift panel: entrances for which the home page has no room. */
export class GiftButtonControl extends PanelControl<UI_ViewGiftButton> {
  static readonly getInstance = single(() => new GiftButtonControl(UI_ViewGiftButton, homeScenes.gifts))

  override initOnceWhenOnShow(): void {
    const areas = AreaButtonsControl.getIntance()
    this.view.m_list_btn.m_listItemRender = (_, item: UI_ItemAreaButton, { id }: ButtonAreaTableData) =>
      areas.renderButton(item.m_btn, areas.getVOButtonArea(id))
    areas.on(AreaButtonsControl.SECOND_CHANGE, this, this.updateData)
  }

  override updateOnShow(): void {
    this.updateData()
  }

  updateData(): void {
    if (!this.isOnStage) return
    const rows = VoGiftButtonControl.getInstance().getSecondBtnData()
    this.view.m_list_btn.dataSource = rows
    if (!rows.length) this.hideScene()
  }
}
