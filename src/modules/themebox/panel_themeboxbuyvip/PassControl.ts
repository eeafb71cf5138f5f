/*
 * Shared base of the panels that sell passes: it draws the theme, the prizes and the season pass,
 * and starts the payment. Each draw first checks that the panel still suits the season, and
 * otherwise closes it and opens the passes anew. A tap on a price notes the product in the store
 * before the payment is requested, and the handler of paid events compares against that note.
 */
import { ExpressionPlayer } from '@/common/render/ExpressionPlayer'
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type {
  UI_ItemPassPrize,
  UI_ViewThemeBoxBuyNewVip,
  UI_ViewThemeBoxBuyVip,
} from '@/guicode/viewuicode/ThemeBox'
import { hasNoRoomFor } from '@/modules/item_datas/room'
import { showItem } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import type { StructThemeBoxRewardItem } from '@/staticdata/cells'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import { RechargeTableData, ThemeBoxBuyExtraTableData, ThemeBoxTableData } from '@/staticdata/shop'
import type { Button } from '@/uikit/Button'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { openThemePasses } from '../themeBoxWays'
import { VoThemeBoxControl } from '../vos/VoThemeBoxControl'

/**
 * The getter itself, not its result: the store is asked for at each use, not while this module
 * loads.
 */
const store = VoThemeBoxControl.getInstance

/** So high is the line about the extra for late buyers. */
const LATE_ROW = 50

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
    // Comes before all else, since the rest would draw the new season on a panel made for another
    // kind.
    if (store().m_hasSuperVIP !== this.sellsBoth) return void this.reopen()
    const { boxID, isRecharge, boxLevel, boxEndTime } = store().m_dataThemebox!
    const theme = ThemeBoxTableData.getData(boxID)!
    view.c_open_state.pageIf('VIP', isRecharge)
    // The extra is for those who still lack the pass; an owner sees the shorter panel even late in
    // the season.
    const isLateOffer = store().isLate && !isRecharge
    view.c_appoint_time.pageIf('few days left', isLateOffer)
    // Without the line the panel is 50 lower than designed, so 900 becomes 850. It is centred
    // afterwards, because its height has just changed.
    view.height = view.designHeight - (isLateOffer ? 0 : LATE_ROW)
    DisplayUtils.centerGObjectByStage(view)
    // The offer changes by time alone, with no event from the store, so a redraw is set for that
    // moment.
    if (!store().isLate) this.redrawAt(store().lateFrom)
    view.m_loader_theme.url = theme.themebgCharge
    view.m_loader_title.url = theme.titalUrl
    view.m_loader_reward_bubble.url = ThemeBoxBuyExtraTableData.getData(boxID)?.bubble_icon ?? ''
    view.m_txt_tips1.text = this.tellLevels(boxLevel)
    this.countdown(view.m_text_time_left, boxEndTime)
    this.showEmote(theme.phizId)
    showPassPrizes(view.m_free_list, theme.specialRewardItem)
    this.offer(view.m_btn_buy, 'themeboxbuyvip_rechargeID')
  }

  /** Tells how far the shown prizes still are: late in a season they may be out of reach. */
  private tellLevels(own: number): string {
    const levels = store()
      .getList()
      .flatMap(({ tableData }) => tableData ?? [])
    // The last level with a free prize ends the normal track, and the last of all ends the super
    // levels. If levels 1 to 60 have one and 61 to 80 do not, these are 60 and 80. Entries without
    // a table row, such as headers, are dropped first.
    const [top, last] = [levels.findLast(({ prize }) => prize.length)!, levels.at(-1)!]
    return this.sellsBoth
      ? word('privilege_txt_msg1', top.boxLevel, last.boxLevel, own)
      : word('pass_offer', top.boxLevel, own)
  }

  /** Another season has begun. */
  private reopen(): void {
    this.hideScene()
    openThemePasses()
  }

  /** The emote that comes with it. A tap plays it. */
  private showEmote(id: number): void {
    const { m_item_expression: cell } = this.view
    const emote = ItemExpressionTableData.getData(id)
    // Hidden when the season has no emote or the player owns it already.
    cell.visible = !!emote && !game.ownItem(id)
    if (!emote) return
    cell.m_loader_expression.url = ItemTableData.getData(id)?.icon ?? ''
    cell.setClick(this, () => ExpressionPlayer.getInstance().playAnimationSprite(cell, emote))
  }

  protected offer(button: Button, product: Product): void {
    const id = setting(product)
    const row = RechargeTableData.getData(id)!
    button.title = priceText(row.money)
    button.setClick(this, () => {
      // Noted before the request, so that the id is in place whenever the payment reports back.
      store().role.rechargeByTheme = id
      // The panel closes only if the request was accepted; otherwise it stays open for another
      // try.
      if (RechargeControl.getInstance().requestRecharge(row)) this.hideScene()
    })
  }
}

/** All but what the player has already. */
export function showPassPrizes(
  list: UIList<UI_ItemPassPrize>,
  prizes: readonly StructThemeBoxRewardItem[],
): void {
  // Filtered at each fill, so a prize gained in the meantime is gone at the next draw.
  list.fill(
    prizes.filter(prize => !hasNoRoomFor(prize)),
    (cell, prize) => {
      showItem(cell, prize)
      cell.c_show_tital.pageIf('marked', prize.showLabel)
    },
  )
}
