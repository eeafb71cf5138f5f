import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewThemeBoxBuyNewVip } from '@/guicode/viewuicode/ThemeBox'
import { showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { ConfigIntUtilsControl } from '@/modules/utils/ConfigIntUtilsControl'
import { RechargeTableData, ThemeBoxBuyExtraTableData, ThemeBoxTableData } from '@/staticdata/shop'
import type { Button } from '@/uikit/Button'
import { single } from '@/utils/single'
import { themeBoxScenes } from '../scenes'
import { VoThemeBoxControl } from '../vos/VoThemeBoxControl'

const store = VoThemeBoxControl.getInstance

/** Sells the season pass and the super pass. */
export class ThemeBoxBuyNewVipControl extends PanelControl<UI_ViewThemeBoxBuyNewVip> {
  static readonly getInstance = single(
    () => new ThemeBoxBuyNewVipControl(UI_ViewThemeBoxBuyNewVip, themeBoxScenes.passes),
  )

  override updateOnShow(): void {
    this.watch(store(), 'THEME_BOX_CHANGE')
  }

  protected override draw(): void {
    const { view } = this
    const settings = ConfigIntUtilsControl.getInstance()
    const { boxID, isRecharge, boxEndTime } = store().m_dataThemebox!
    const theme = ThemeBoxTableData.getData(boxID)!
    view.c_open_state.pageIf('VIP', isRecharge)
    view.c_appoint_time.pageIf('few days left', store().isLate)
    view.m_loader_theme.url = theme.themebgCharge
    view.m_loader_title.url = theme.titalUrl
    view.m_loader_reward_bubble.url = ThemeBoxBuyExtraTableData.getData(boxID)?.bubble_icon ?? ''
    this.countdown(view.m_text_time_left, boxEndTime)
    showDrops(view.m_free_list, theme.specialRewardItem)
    showDrops(view.m_reward_list1, isRecharge ? theme.superRewardItem : theme.allRewardItem)
    view.m_btn_super_buy.visible = store().m_hasSuperVIP
    this.offer(view.m_btn_buy, settings.getConfigIntByName('themeboxbuyvip_rechargeID'))
    this.offer(
      view.m_btn_super_buy,
      settings.getConfigIntByName(
        isRecharge ? 'themeboxbuysupervip_rechargeID' : 'themeboxbuymax_rechargeID',
      ),
    )
  }

  private offer(button: Button, product: number): void {
    const row = RechargeTableData.getData(product)!
    button.title = priceText(row.money)
    button.setClick(this, () => {
      store().role.rechargeByTheme = product
      if (RechargeControl.getInstance().requestRecharge(row)) this.hideScene()
    })
  }
}
