import { ExpressionPlayer } from '@/common/render/ExpressionPlayer'
import { PanelControl } from '@/common/scene/PanelControl'
import { type UI_ItemPassPrize, UI_ViewThemeBoxBuyNewVip } from '@/guicode/viewuicode/ThemeBox'
import { showItem } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { ConfigIntUtilsControl } from '@/modules/utils/ConfigIntUtilsControl'
import type { StructThemeBoxRewardItem } from '@/staticdata/cells'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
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
    this.showEmote(theme.phizId)
    view.m_free_list.fill(theme.specialRewardItem, showPrize)
    view.m_reward_list1.fill(isRecharge ? theme.superRewardItem : theme.allRewardItem, showPrize)
    view.m_btn_super_buy.visible = store().m_hasSuperVIP
    this.offer(view.m_btn_buy, settings.getConfigIntByName('themeboxbuyvip_rechargeID'))
    this.offer(
      view.m_btn_super_buy,
      settings.getConfigIntByName(
        isRecharge ? 'themeboxbuysupervip_rechargeID' : 'themeboxbuymax_rechargeID',
      ),
    )
  }

  /** The season's own emote. A tap plays it. */
  private showEmote(id: number): void {
    const { m_item_expression: cell } = this.view
    const emote = ItemExpressionTableData.getData(id)
    cell.visible = !!emote
    if (!emote) return
    cell.m_loader_expression.url = ItemTableData.getData(id)?.icon ?? ''
    cell.setClick(this, () => ExpressionPlayer.getInstance().playAnimationSprite(cell, emote))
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

function showPrize(cell: UI_ItemPassPrize, prize: StructThemeBoxRewardItem): void {
  showItem(cell, prize)
  cell.c_show_tital.pageIf('marked', prize.showLabel)
}
