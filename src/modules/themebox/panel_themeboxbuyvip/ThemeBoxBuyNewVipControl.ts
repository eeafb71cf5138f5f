import { UI_ViewThemeBoxBuyNewVip } from '@/guicode/viewuicode/ThemeBox'
import { MeControl } from '@/modules/me_data/MeControl'
import { ThemeBoxTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { themeBoxScenes } from '../scenes'
import { VoThemeBoxControl } from '../vos/VoThemeBoxControl'
import { PassControl, showPassPrizes } from './PassControl'

/** Sells the season pass and the super pass. */
export class ThemeBoxBuyNewVipControl extends PassControl<UI_ViewThemeBoxBuyNewVip> {
  static readonly getInstance = single(
    () => new ThemeBoxBuyNewVipControl(UI_ViewThemeBoxBuyNewVip, themeBoxScenes.passes),
  )

  protected readonly sellsBoth = true

  protected override draw(): void {
    super.draw()
    if (!VoThemeBoxControl.getInstance().m_hasSuperVIP) return
    const { boxID, isRecharge } = VoThemeBoxControl.getInstance().m_dataThemebox!
    // It tells of chests that queue. With the season pass they do already, and with the lifetime card none has to.
    this.view.m_txt_tips2.visible = !isRecharge && !MeControl.getInstance().voRole.lifeTimeCard
    const { superRewardItem, allRewardItem } = ThemeBoxTableData.getData(boxID)!
    showPassPrizes(this.view.m_reward_list1, isRecharge ? superRewardItem : allRewardItem)
    this.offer(
      this.view.m_btn_super_buy,
      isRecharge ? 'themeboxbuysupervip_rechargeID' : 'themeboxbuymax_rechargeID',
    )
  }
}
