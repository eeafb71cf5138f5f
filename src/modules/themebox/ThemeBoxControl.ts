/*
 * Draws the season's track from the shared store and sends the requests to buy a level or to take
 * a prize. Opening notes whether the passes were asked for and raises a flag; the next draw fills
 * the rows, then uses both to choose where the list stands. Later draws leave the list where it is
 * unless the season or the passes have changed. A tap on a prize first asks the store whether it
 * is that entry's turn, and only then goes to the server.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import {
  UI_ItemThemeBox,
  UI_ItemThemeBoxBottom,
  UI_ItemThemeBoxSuperBottom,
  UI_ItemThemeBoxTop,
  UI_SuperItemThemeBox,
  UI_ViewThemeBox,
} from '@/guicode/viewuicode/ThemeBox'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { showCost } from '@/modules/gameItems/chestViews'
import { shownTracks, showTrackPrize } from '@/modules/gameItems/trackPrize'
import { doubleMedal } from '@/modules/gameRole/honours'
import { hint } from '@/modules/hint/hint'
import { firstNewIn } from '@/modules/item_datas/room'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { canPay } from '@/modules/mall/purchases'
import { endFirstLook, takeFirstLook } from '@/modules/panels/firstLook'
import { SendThemeBox } from '@/modules/protocol/themebox'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { ItemEffectTableDataUtils } from '@/modules/utils/items'
import { ThemeBoxTableData } from '@/staticdata/shop'
import type { Component } from '@/uikit/Component'
import { EventUI } from '@/uikit/EventUI'
import { single } from '@/utils/single'
import { themeBoxScenes } from './scenes'
import { showExperience } from './themeBoxButton'
import { openThemePasses } from './themeBoxWays'
import { EntryType, SuperState, Turn, type VoThemeBoxItemData } from './vos/themeEntries'
import { PrizeKind } from './vos/themeRules'
import { VoThemeBoxControl } from './vos/VoThemeBoxControl'

/** In the order of `EntryType`. */
const ROWS = [
  UI_ItemThemeBoxTop,
  UI_ItemThemeBox,
  UI_ItemThemeBoxBottom,
  UI_ItemThemeBoxSuperBottom,
  UI_SuperItemThemeBox,
]
/** The winter's box has a look of its own. */
const WINTER_BOX = 92

/** The season's track: a level in each row, with a prize for all and one for the pass. */
export class ThemeBoxControl extends PanelControl<UI_ViewThemeBox> {
  static readonly getInstance = single(() => new ThemeBoxControl(UI_ViewThemeBox, themeBoxScenes.track))

  private readonly store = VoThemeBoxControl.getInstance()
  /**
   * Raised by updateOnShow and lowered at the end of draw, so only the first draw of an opening
   * calls findPosition.
   */
  private isOpening = false
  /** What the list was last drawn for. */
  private seasonAndPasses = ''
  /**
   * Set anew by each openScene and read by findPosition, once the rows are there.
   */
  private isForPasses = false

  /** The passes wait until the track shows: on a first opening they could come sooner, and lie below it. */
  openScene(isForPasses: boolean): void {
    // Must be set before the scene shows, since the first draw reads it.
    this.isForPasses = isForPasses
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const button of [view.m_btn_vip, view.m_btn_isvip, view.m_btn_superVIP])
      button.onClick(this, openThemePasses)
    view.m_btn_double_medal.onClick(this, () => doubleMedal().tap?.())
    view.m_list_theme.on(EventUI.SCROLL, this, this.showRewardTip)
  }

  override updateOnShow(): void {
    // Tells the next draw that the player has just come in, and that the list may be moved without
    // a change of season or pass.
    this.isOpening = true
    this.watch(this.store, 'THEME_BOX_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  override updateOnHide(): void {
    endFirstLook(this.view.m_list_theme)
  }

  protected override draw(): void {
    const { view } = this
    const box = this.store.m_dataThemebox!
    const theme = ThemeBoxTableData.getData(box.boxID)!
    const card = ItemEffectTableDataUtils.getItemDataByTimeLimit()
    view.c_season.pageIf('winter', box.boxID === WINTER_BOX)
    // The middle page is for a player who has the season pass in a season that also has the super
    // pass, but has not bought that one. With both passes, or in a season without a super pass,
    // the page is plain "VIP".
    view.c_charge.page = !box.isRecharge
      ? 'no VIP'
      : this.store.m_hasSuperVIP && !box.isExtraRecharge
        ? 'VIP with super levels'
        : 'VIP'
    view.m_loader_bg.url = theme.themebg
    view.m_loader_title.url = theme.titalUrl
    view.m_loader_exp.url = VOItemFactory.createItemDataBy(theme.virtualItemId, true, 0).getIcon()
    showExperience(view.m_item_exp, view.m_text_next_level)
    this.countdown(view.m_txt_end_time, box.boxEndTime, { word: 'themeboxtimeend' })
    // Behind the last level no battle brings medals.
    const { leadsOn } = this.store
    view.m_txt_tip.visible = leadsOn
    view.c_show_medal.pageIf('double medals', card && leadsOn)
    this.countdown(view.m_txt_time, card && `CD_ITEM_TYPE_TIME_DATA_${card.baseData.id}`, {
      word: 'txt_double_medal_time',
    })
    view.m_list_theme.fillMixed(
      this.store.getList(),
      ({ itemType }) => ROWS[itemType - 1].url,
      (row, entry) => this.showRow(row, entry),
    )
    // Begin time and both passes make one text to compare, such as "1000,true,false". Buying the
    // super pass turns it into "1000,true,true", and the list glides to what is new.
    const seasonAndPasses = [box.boxBeginTime, box.isRecharge, box.isExtraRecharge].join()
    // Comes after the list is filled, because the places it scrolls to are indexes of the rows
    // just drawn.
    if (this.isOpening) this.findPosition()
    // A new pass also brings the prizes of levels far above, and a new season those of the first ones.
    else if (seasonAndPasses !== this.seasonAndPasses) this.scrollToNext(true)
    this.isOpening = false
    this.seasonAndPasses = seasonAndPasses
    // The tip depends on the scroll position, so it is worked out last. A glide that is still
    // running corrects it through the scroll event.
    this.showRewardTip()
  }

  private get tracks(): ReturnType<typeof shownTracks> {
    return shownTracks(this.store.m_dataThemebox!.isRecharge)
  }

  private showRow(row: Component, entry: VoThemeBoxItemData): void {
    const { isRecharge, isExtraRecharge } = this.store.m_dataThemebox!
    // The head is the heading of two tracks, so it is hidden while only one is shown.
    if (row instanceof UI_ItemThemeBoxTop) row.visible = this.tracks === 'both'
    else if (row instanceof UI_ItemThemeBox) this.showLevel(row, entry, isRecharge)
    else if (row instanceof UI_ItemThemeBoxSuperBottom) {
      // Counts the passes to pick the page: 0 with none, 1 with the season pass alone, 2 with
      // both.
      row.c_charge.selectedIndex = Number(isRecharge) + Number(isExtraRecharge)
      row.m_btn_superVIP.setClick(row, openThemePasses)
    } else if (row instanceof UI_SuperItemThemeBox) {
      row.m_txt_level.text = entry.tableData!.boxLevel
      // The value of the state is itself the page index, so the pages must keep the order of
      // SuperState. The test for a reached prize below leans on that order too.
      row.c_stateOpen.selectedIndex = entry.stateOpen!
      showTrackPrize(row.m_item_box_vip, {
        prize: entry.tableData!.rechargePrize[0],
        isReached: entry.stateOpen! >= SuperState.takeable,
        isTaken: entry.stateOpen === SuperState.taken,
        needsPass: !isExtraRecharge,
        passNeeded: entry.stateOpen === SuperState.locked ? 'track_step_and_pass' : undefined,
        // A super level shows a single prize, from rechargePrize, so it is asked for as a pass
        // prize.
        take: () => this.take(entry, PrizeKind.pass),
      })
    }
  }

  private showLevel(row: UI_ItemThemeBox, entry: VoThemeBoxItemData, hasPass: boolean): void {
    const { boxLevel: level, prize, rechargePrize, upCost, prizeBeginTime } = entry.tableData!
    // Two conditions must both hold: stateOpen tells whether the level's time has come,
    // stateCondition whether its medals are there. Either one alone leaves both prizes of the row
    // out of reach.
    const isReached = entry.stateOpen === Turn.now && entry.stateCondition === Turn.now
    row.m_txt_level.text = level
    row.c_tracks.page = this.tracks
    row.c_stateOpen.selectedIndex = entry.stateOpen!
    row.c_stateCondition.selectedIndex = entry.stateCondition!
    // Also of the levels that are far ahead: medals may have reached them long before their time.
    const opensAt = this.store.m_dataThemebox!.boxBeginTime + prizeBeginTime
    // prizeBeginTime counts from the start of the season: a box that begins at 1000 with a level
    // at 200 opens that level at 1200. Once it is open there is no time to count down to.
    this.countdown(row.m_txt_time, entry.stateOpen === Turn.now ? undefined : opensAt, {
      word: 'themebox_opens_in',
    })
    showCost(row.m_btn_buy, VODropItemControl.getInstance().getVoItemByDropItem(upCost[0]))
    // Whether the player can pay is asked when the alert is confirmed, not when it opens, and
    // nothing is sent if the answer is no.
    const buy = (): void => void (canPay(upCost) && SendThemeBox.__cs__p_role_themeboxlevelcostup({ level }))
    row.m_btn_buy.setClick(row, () =>
      AlertControl.getInstance().alertTextAndBtnCost(word('themebox_buy_level', level), upCost[0], buy),
    )
    showTrackPrize(row.m_item_box, {
      prize: prize[0],
      isReached,
      isTaken: entry.isPrize,
      needsPass: false,
      // The kind tells the server which of the level's two prizes is meant, since both rows of
      // prizes send the same level number.
      take: () => this.take(entry, PrizeKind.free),
    })
    // Once taken, the cell goes back to the first entry of rechargePrize; until then firstNewIn
    // picks the entry to show.
    showTrackPrize(row.m_item_box_vip, {
      prize: entry.isRechargePrize ? rechargePrize[0] : firstNewIn(rechargePrize),
      isReached,
      isTaken: entry.isRechargePrize,
      needsPass: !hasPass,
      // A level whose time has not come opens with the pass.
      passNeeded: entry.stateCondition === Turn.now ? undefined : 'track_step_and_pass',
      take: () => this.take(entry, PrizeKind.pass),
    })
  }

  private take(entry: VoThemeBoxItemData, prizeLevelType: number): void {
    // Prizes have an order. One tapped out of turn sends no request, but brings a hint and a glide
    // to the first prize that waits.
    if (this.store.isOrderGet(entry))
      SendThemeBox.__cs__p_role_themeboxreceiveprize({
        prizeLevel: entry.tableData!.boxLevel,
        prizeLevelType,
      })
    else {
      hint('themebox_in_order')
      this.scrollToNext(true)
    }
  }

  /** Not while there is something to take. */
  private offerPass(): void {
    // Looks through the whole list, so a waiting prize far from the visible rows also holds the
    // offer back.
    const hasPrize = this.store.getList().some(entry => this.store.hasPrize(entry))
    if (this.store.isOfferDue && !hasPrize) openThemePasses()
  }

  /** Once a season the list glides down to the super levels, and then comes back. */
  private findPosition(): void {
    // The cases exclude each other, and the first that fits wins: passes that were asked for, then
    // the look at the super levels, then the plain opening. Only the last may offer the pass
    // unasked.
    const { boxID } = this.store.m_dataThemebox!
    if (this.isForPasses) {
      this.scrollToNext(false)
      openThemePasses()
    } else if (this.store.m_hasSuperVIP && game.clientData(ClientSlot.superBoxHinted) < boxID) {
      // Holds the last season whose super levels were shown. With 91 stored, box 92 passes the
      // test and stores 92, and the next opening finds 92 < 92 false. This needs box numbers that
      // rise from season to season. It is stored before the glide starts, so leaving halfway does
      // not repeat it.
      game.setClientData(ClientSlot.superBoxHinted, boxID)
      takeFirstLook(this.view.m_list_theme, () => this.scrollToNext(true))
    } else {
      this.scrollToNext(false)
      this.offerPass()
    }
  }

  /** To the first prize that waits, or else to just before the next level that is to open or to be reached. */
  private scrollToNext(isAnimated: boolean): void {
    const list = this.store.getList()
    const { isExtraRecharge } = this.store.m_dataThemebox!
    // Candidates in order of preference, where a negative number means not found. If the first
    // level still closed or unreached is at index 7, the second gives 6, so the row before it
    // stays in sight; if there is none, -1 becomes -2 and is skipped as well. The third applies
    // when all normal levels are done: the next super level for owners of the super pass, the
    // header of that section for others.
    const places = [
      list.findIndex(entry => this.store.hasPrize(entry)),
      list.findIndex(
        ({ itemType, stateOpen, stateCondition }) =>
          itemType === EntryType.level && (stateOpen !== Turn.now || stateCondition !== Turn.now),
      ) - 1,
      list.findIndex(({ itemType, stateOpen }) =>
        isExtraRecharge
          ? itemType === EntryType.superLevel && stateOpen === SuperState.next
          : itemType === EntryType.superHeader,
      ),
    ]
    // Index 0 is a valid place, so the test is for at least 0. If nothing fits, the list goes to
    // its end.
    const place = places.find(at => at >= 0) ?? list.length - 1
    // The first level shows with the head above it.
    this.view.m_list_theme.scrollToView(place === 1 ? 0 : place, isAnimated, true)
  }

  private showRewardTip(): void {
    const { view } = this
    const { m_show_reward_tip: tip } = view
    const pane = view.m_list_theme.scrollPane!
    const list = this.store.getList()
    // Estimates the top row from the share of the content scrolled past, as if all rows were
    // equally high. With 50 entries and 1200 of 6000 scrolled, that is row 10. The lower bound of
    // 1 passes over the head, which has no level.
    const row = list[Math.max(1, Math.round((list.length * pane.scrollY) / pane.contentHeight))]?.tableData
    view.c_show_next_level_reward.pageIf(
      'tip shown',
      this.tracks === 'both' && (row?.showPrizeIcon || row?.showPrizeWord),
    )
    // The tip keeps its last word in data, so the many scroll events within one row's reach do not
    // start the animation again.
    if (!row || tip.data === row.showPrizeWord) return
    tip.m_loader_icon.url = row.showPrizeIcon
    tip.m_loader_word.url = tip.data = row.showPrizeWord
    view.t_showreward.play()
  }
}
