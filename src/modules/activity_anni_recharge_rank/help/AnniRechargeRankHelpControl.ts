import { PanelControl } from '@/common/scene/PanelControl'
import { browser, MiniGame } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewAnniRechargeRankHelp } from '@/guicode/viewuicode/activity_anniversary_recharge_rank'
import { FigureExchangeCourseControl } from '@/modules/activity_blind_box/panel_blind_box/FigureExchangeCourseControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { priceText } from '@/modules/recharge/priceText'
import { all } from '@/modules/utils/shapes'
import { ActivityBlindBoxPrizeClientTableData } from '@/staticdata/activityDraws'
import { single } from '@/utils/single'
import { leastForFirstPlaces } from '../amounts'
import { rechargeRankScenes } from '../scenes'

/** The rules of the ranking, and the way to where a figure that was won is ordered. */
export class AnniRechargeRankHelpControl extends PanelControl<UI_ViewAnniRechargeRankHelp> {
  static readonly getInstance = single(
    () => new AnniRechargeRankHelpControl(UI_ViewAnniRechargeRankHelp, rechargeRankScenes.help),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.hideScene)
    this.view.m_btn_go.onClick(this, openFigureExchange)
  }

  protected override draw(): void {
    this.view.m_txt_least.text = word('recharge_rank_least', priceText(leastForFirstPlaces()))
    this.view.m_btn_go.visible = hasFigure()
  }
}

/** The ranking itself brings none, so the way to order one must not look like a prize for spending. */
export const hasFigure = (): boolean =>
  all(ActivityBlindBoxPrizeClientTableData).some(
    ({ showID }) => VOItemControl.getInstance().getCountByStaticId(showID) > 0,
  )

/** These hosts let no link lead out of the game. */
function barsLinks(): boolean {
  const { huawei, vivo, oppo, toutiao, qq } = MiniGame
  const isBarredApp = [3, 5].includes(PageGlobals.get__platform_weiduan()) || PageGlobals.isOnIOS()
  return (
    ([huawei, vivo, oppo, toutiao, qq] as number[]).includes(browser.miniGameType()) ||
    PageGlobals.isQucikGame() ||
    (browser.isConchApp && isBarredApp)
  )
}

export function openFigureExchange(): void {
  if (barsLinks() || !PageGlobals.hasFigureExchangeLink())
    FigureExchangeCourseControl.getInstance().scene.showScene()
  else PageGlobals.setBlindBoxFigureExchangeLink(browser.isConchApp ? 2 : 0, 0)
}
