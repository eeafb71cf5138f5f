/*
 * Draws the shop and keeps it up to date while it is open. Opening it or tapping a tab goes
 * through select, which stores the tab and the row to scroll to and asks for a redraw. draw turns
 * the rows of the tab into shelf lines and uses up the stored jump, so later redraws leave the
 * scroll position alone. On showing, the panel subscribes to the stores whose changes concern it
 * and asks the server for fresh counts. The tab on stage is published in mallOnStage and reset to
 * none on hiding.
 */
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { browser, MiniGame } from '@/engine/browser'
import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewMall } from '@/guicode/viewuicode/game_mall'
import { eventNews } from '@/modules/activitys/events'
import { REWARDS_HIDDEN, rewardEvents } from '@/modules/gameItems/rewardEvents'
import { areGemsOpen, trophiesForGems } from '@/modules/herocultivatemain/legendstone/gemWays'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { shareBar } from '@/modules/panels/shareBar'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { offerCD, RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { setting, settingText } from '@/modules/utils/setting'
import { MallClientTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { askForCounts } from './askForCounts'
import { MallTab, mallOnStage } from './mallTabs'
import { openMonthCards } from './mallWays'
import { firstRowOf, isTabOpen, tabRedPoints, tabWith } from './redPoints'
import { mallScenes } from './scenes'
import { showLines } from './shelves/lines'
import { shelves } from './shelves/shelves'
import { MallClientTableDataUtils } from './vo/MallClientTableDataUtils'
import { ServiceMallControl } from './vo/ServiceMallControl'
import { VOExchangeControl } from './vo/VOExchangeControl'
import { VoFirstRechargeResetControl } from './vo/VoFirstRechargeResetControl'
import { VoLuckDrawControl } from './vo/VoLuckDrawControl'
import { VoMallScoreRechargeControl } from './vo/VoMallScoreRechargeControl'
import { VoRandShopControl } from './vo/VoRandShopControl'
import { VoTimeBoxControl } from './vo/VoTimeBoxControl'

// It shows what was paid for here. In a script of its own it would come late, and an impatient second tap would pay again.
export { SkinDrawAnimationControl } from './SkinDrawAnimationControl'

const FEED_SUBSCRIPTION = { sceneId: 3, contentIDs: 'XDCYUWK87166159494' }

/** The shop: home's first tab. Each of its own tabs is a list of shelves. */
export class MallMainControl extends PanelControl<UI_ViewMall> {
  static readonly getInstance = single(() => new MallMainControl(UI_ViewMall, mallScenes.main))

  m_btn_selected: number = MallTab.general
  /** The row that is still to be scrolled to; 0 for the top. */
  private m_jump_type: number | undefined

  /**
   * Without a row, or with one whose tab is closed at the moment, the shop opens on the general
   * tab. The rowID is passed on even then; draw doesn't find it among the rows there and scrolls
   * to the top.
   */
  openScene(rowID = 0): void {
    // What a box over the shop leads to would lie unseen behind it. Opening anew closes the box.
    if (this.isOnStage && SceneControl.getInstance().getLastScene() !== this.scene) this.hideScene()
    const row = MallClientTableData.getData(rowID)
    const tab = row && tabWith(row)
    this.select(tab && this.m_tabList.includes(tab) ? tab : MallTab.general, rowID)
    if (!this.isOnStage) this.scene.showScene()
  }

  /** A tap that was meant for the reward pop-up buys nothing. */
  disable(): void {
    // A call during the lock returns at once, so a second pop-up neither prolongs the lock nor
    // starts another timer.
    if (!this.view.touchable) return
    this.view.touchable = false
    timer.once(setting('view_mall_disable_milliontime'), this, () => {
      this.view.touchable = true
    })
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_jump_lifeCard.onClick(this, openMonthCards)
  }

  override updateOnShow(): void {
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(VOExchangeControl.getInstance(), 'EXCHANGE_UPDATE')
    this.watch(RechargeControl.getInstance(), 'EVENT_RECHARGE_CHANGE')
    this.watch(VoRandShopControl.getInstance(), 'RAND_SHOP_CHANGE')
    this.watch(VoTimeBoxControl.getInstance(), 'TIME_BOX_CHANGE')
    this.watch(VoLuckDrawControl.getInstance(), 'DRAW_CHANGE')
    this.watch(VoFirstRechargeResetControl.getInstance(), 'RESET_CHANGE')
    this.watch(VoMallScoreRechargeControl.getInstance(), 'CHANGE_SCORE_RECHARGEDATA')
    this.watch(eventNews, 'EVENT_NEWS')
    // Closing the reward pop-up starts the lock of disable, because the same tap could otherwise
    // land on goods below.
    this.hear(rewardEvents, REWARDS_HIDDEN, this.disable)
    VoMallScoreRechargeControl.getInstance().requestC_Role_GetScoreRecharge()
    // An event may have begun that has draws of its own.
    askForCounts()
    this.keepFresh(this.requestRandShop)
    if (browser.miniGameType() === MiniGame.toutiao)
      PlatformSdkControl.getInstance().requestTTFeedSubscribe(FEED_SUBSCRIPTION)
    PageGlobals.dnsdkTrackByType(PageGlobals.DATANEXUS_VIEW_CONTENT_MALL)
  }

  override updateOnHide(): void {
    // Whoever reads mallOnStage must not take the last tab for one that is still visible.
    mallOnStage.tab = MallTab.none
  }

  protected override draw(): void {
    const { view, m_btn_selected: tab, m_jump_type: jump } = this
    mallOnStage.tab = tab
    this.drawTabs()
    // The locked page belongs to the gem tab alone. The text below is set on every tab, and its
    // wording depends on whether the player may recharge.
    view.c_gem_tab.pageIf('locked', tab === MallTab.gem && !areGemsOpen())
    view.m_txt_gem_tips.text = word(
      game.mayRecharge() ? 'gem_system_need_by_life_card_tips' : 'legend_gem_locked_tips',
      trophiesForGems(),
    )
    // A row whose id has no entry in shelves yields no lines. It stays in the list, so that the
    // search for the jump target still finds it.
    const filled = this.rows.map(row => ({ id: row.id, lines: shelves[row.id]?.(row) ?? [] }))
    showLines(
      view.m_list_mall,
      filled.flatMap(({ lines }) => lines),
      this,
    )
    // No jump is pending when the redraw comes from changed data, and the player's scroll position
    // is kept.
    if (jump === undefined) return
    this.m_jump_type = undefined
    const above = filled.slice(
      0,
      Math.max(
        0,
        filled.findIndex(({ id }) => id === jump),
      ),
    )
    view.m_list_mall.scrollToView(above.flatMap(({ lines }) => lines).length, false, true)
  }

  /**
   * Worked out anew on each access, because tabs can open and close while the game runs. The
   * setting gives the order: '2|5|1' becomes 2, 5, 1, less the tabs that are closed.
   */
  private get m_tabList(): number[] {
    const order = settingText('mall_shop_btn_order')
      .split('|')
      .map(entry => Number.parseInt(entry, 10))
    return order.filter(isTabOpen)
  }

  /**
   * The skin tab also takes in the rows of the rainbow tab, placed after its own.
   */
  private get rows(): MallClientTableData[] {
    const tabs =
      this.m_btn_selected === MallTab.skin ? [MallTab.skin, MallTab.rainbow] : [this.m_btn_selected]
    return tabs.flatMap(MallClientTableDataUtils.getVecMall)
  }

  private drawTabs(): void {
    const { m_tab_list: bar } = this.view
    const { m_tabList: tabs } = this
    // The entries of the bar are tab numbers, not positions. The position is needed once, for
    // selectedIndex below, where a tab that is missing from the bar gives -1.
    bar.fill(tabs, (button, tab) => {
      button.name = `mall_tab_${tab}`
      button.title = word(`mall_tab_${tab}`)
      button.selected = tab === this.m_btn_selected
      button.setClick(this, () => this.select(tab, 0))
      showRedPoint(button, tabRedPoints[tab]?.())
    })
    shareBar(bar)
    bar.selectedIndex = tabs.indexOf(this.m_btn_selected)
  }

  /**
   * A rowID of 0 names no row and gives way to firstRowOf, which picks the place to start from.
   * Both fields must be set before the redraw, since draw reads them.
   */
  private select(tab: number, rowID: number): void {
    this.m_btn_selected = tab
    this.m_jump_type = rowID || firstRowOf(tab)
    this.redraw()
  }

  /** Yesterday's goods are still there: their news was missed. */
  private requestRandShop(): void {
    const recharge = RechargeControl.getInstance()
    // Without a random offer there is no countdown to go by, and nothing is requested. As long as
    // the offer's countdown has seconds left, the goods are today's; at 0 the offers and every
    // known random shop are requested together.
    const { groupID = 0, vecUnits: [offer] = [] } = recharge.randRecharge ?? {}
    if (!offer || GameCDControl.getInstance().getLeftSecond(offerCD(offer.rechargeID, groupID))) return
    recharge.requestRandRechargeGroup(groupID)
    for (const shopID of VoRandShopControl.getInstance().classifyObj.keys())
      ServiceMallControl.getInstance().requestC_Role_GetRandShop(shopID)
  }
}
