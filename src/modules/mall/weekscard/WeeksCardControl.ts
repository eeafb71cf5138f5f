import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewWeedsCard } from '@/guicode/viewuicode/game_mall'
import { canDouble } from '@/modules/gameMatch/cooperation/coopDay'
import { MeControl } from '@/modules/me_data/MeControl'
import { showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { weeksCardInfo, withGoodsAtOnce } from '@/modules/task/new_monthcard/cardLines'
import { single } from '@/utils/single'
import { mallScenes } from '../scenes'

/** Offers the week card, and closes when it is bought. */
export class WeeksCardControl extends PanelControl<UI_ViewWeedsCard> {
  static readonly getInstance = single(() => new WeeksCardControl(UI_ViewWeedsCard, mallScenes.weeksCard))

  override updateOnShow(): void {
    // Midnight brings new battles to double.
    this.watch(MeControl.getInstance(), 'INFORMATION_CHANGE')
    this.hear(RechargeResultControl.getInstance(), 'EVENT_PAID', this.hideScene)
  }

  protected override draw(): void {
    const { view } = this
    const row = RechargeControl.getInstance().weeksCardRechargeTableData
    if (!row) return
    const whenLater = canDouble() ? '' : `\n${word('mall_card_week_tomorrow')}`
    view.m_txt_info.text = withGoodsAtOnce(weeksCardInfo() + whenLater)
    showDrops(view.m_list_reward, row.prize)
    view.m_btn_get.title = priceText(row.money)
    view.m_btn_get.setClick(this, () => RechargeControl.getInstance().buy(row.id))
  }
}
