import { ExpressionPlayer } from '@/common/render/ExpressionPlayer'
import { PanelControl } from '@/common/scene/PanelControl'
import type {
  UI_ItemPassPrize,
  UI_ViewThemeBoxBuyNewVip,
  UI_ViewThemeBoxBuyVip,
} from '@/guicode/viewuicode/ThemeBox'
import { showItem } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { setting } from '@/modules/utils/setting'
import type { StructThemeBoxRewardItem } from '@/staticdata/cells'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import { RechargeTableData, ThemeBoxBuyExtraTableData, ThemeBoxTableData } from '@/staticdata/shop'
import type { Button } from '@/uikit/Button'
import { openThemePasses } from '../themeBoxWays'
import { VoThemeBoxControl } from '../vos/VoThemeBoxControl'

const store = VoThemeBoxControl.getInstance

type Product = `themeboxbuy${'vip' | 'max' | 'supervip'}_rechargeID`

/** What the panels that sell passes have in common: the theme, and the season pass. */
export abstract class PassControl<
  View extends UI_ViewThemeBoxBuyVip | UI_ViewThemeBoxBuyNewVip,
> extends PanelControl<View> {
  /** Whether it sells the super pass too, which not every season has. */
  protected abstract readonly sellsBoth: boolean

  override updateOnShow(): void {
    this.watch(store(), 'THEME_BOX_CHANGE')
  }

  protected override draw(): void {
    const { view } = this
    if (store().m_hasSuperVIP !== this.sellsBoth) return void this.reopen()
    const { boxID, isRecharge, boxEndTime } = store().m_dataThemebox!
    const theme = ThemeBoxTableData.getData(boxID)!
    view.c_open_state.pageIf('VIP', isRecharge)
    view.c_appoint_time.pageIf('few days left', store().isLate && !isRecharge)
    view.m_loader_theme.url = theme.themebgCharge
    view.m_loader_title.url = theme.titalUrl
    view.m_loader_reward_bubble.url = ThemeBoxBuyExtraTableData.getData(boxID)?.bubble_icon ?? ''
    this.countdown(view.m_text_time_left, boxEndTime)
    this.showEmote(theme.phizId)
    view.m_free_list.fill(theme.specialRewardItem, showPassPrize)
    this.offer(view.m_btn_buy, 'themeboxbuyvip_rechargeID')
  }

  /** Another season has begun. */
  private reopen(): void {
    this.hideScene()
    openThemePasses()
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

  protected offer(button: Button, product: Product): void {
    const id = setting(product)
    const row = RechargeTableData.getData(id)!
    button.title = priceText(row.money)
    button.setClick(this, () => {
      store().role.rechargeByTheme = id
      if (RechargeControl.getInstance().requestRecharge(row)) this.hideScene()
    })
  }
}

export function showPassPrize(cell: UI_ItemPassPrize, prize: StructThemeBoxRewardItem): void {
  showItem(cell, prize)
  cell.c_show_tital.pageIf('marked', prize.showLabel)
}
