/*
 * Shows the pass levels with their prizes on three tracks and lets the player take them singly or
 * all at once. The rules for what is reached, bought and due lie in passPrizes; the small methods
 * here apply them to the player's data, and draw, the buttons and outside callers share them. On
 * the first visit the list also scrolls to the row that matters. Paid tracks lead to the buying
 * panel until they are bought.
 */
import {
  type UI_ItemMythicPlusGatePass,
  UI_ViewMythicPlusGatePass,
} from '@/guicode/viewuicode/game_mythic_plus'
import { shownTracks } from '@/modules/gameItems/trackPrize'
import { hint } from '@/modules/hint/hint'
import { REWARD_PAGES, showItem } from '@/modules/panels/drops'
import { endFirstLook, takeFirstLook } from '@/modules/panels/firstLook'
import { SendRole } from '@/modules/protocol/role'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { MysticRealmScoreTableData } from '@/staticdata/pve'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { PASS_SCORE, TRACK_PRIZES } from '../mythicRules'
import { countOfItem, showTrackPrice } from '../parts'
import { mythicScenes } from '../scenes'
import { MythicPlusGatePassBuyControl } from './MythicPlusGatePassBuyControl'
import {
  firstPassPrize,
  isLevelReached,
  isTrackBought,
  passLevels,
  passPrizeState,
  reachedLevel,
  TRACKS,
} from './passPrizes'

/** The season pass: a free track and two paid ones, which the pass score opens level by level. */
export class MythicPlusGatePassControl extends MythicPanel<UI_ViewMythicPlusGatePass> {
  static readonly getInstance = single(
    () => new MythicPlusGatePassControl(UI_ViewMythicPlusGatePass, mythicScenes.gatePass),
  )

  isBought(track: number): boolean {
    return isTrackBought(this.data, track)
  }

  curLineIsUnlock(level: number): boolean {
    return isLevelReached(level)
  }

  curItemAwardState(level: number, track: number): number {
    return passPrizeState(this.data, level, track)
  }

  /**
   * The row of the first prize that can be taken, or a negative number if there is none, which
   * refreshRedPoint relies on.
   */
  findPosition(): number {
    return firstPassPrize(this.data)
  }

  /**
   * Despite its name it changes nothing on screen; it just tells whether a prize can be taken, so
   * it can be called at any time.
   */
  refreshRedPoint(): boolean {
    return this.findPosition() >= 0
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_preview_buy.onClick(this, this.openBuy)
    this.view.m_btn_one_key.onClick(this, () => {
      if (this.refreshRedPoint()) SendRole.__cs__p_role_mysticrealmreceivepassprize({ isAll: true })
      else hint('task_nothing_to_take')
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    const { m_list_level: list } = this.view
    // The rows have to be filled before the first look below scrolls among them.
    this.draw()
    // The first look happens once per player, as the client slot remembers it. Without a scroll
    // pane it is skipped and the slot stays unset, so a later showing can still do it.
    if (game.clientData(ClientSlot.mythicPassShown) || !list.scrollPane) return
    game.setClientData(ClientSlot.mythicPassShown, 1)
    takeFirstLook(list, () => list.scrollToView(this.rowToShow, false, true))
  }

  /**
   * Ends a first look that may still be going on when the panel is closed.
   */
  override updateOnHide(): void {
    endFirstLook(this.view.m_list_level)
  }

  protected override draw(): void {
    const { view, data } = this
    view.c_state.pageIf(
      'both stages bought',
      TRACKS.every(track => this.isBought(track)),
    )
    view.c_tracks.page = this.shownTracks
    for (const stage of [1, 2] as const) {
      view[`m_img_bought${stage}`].visible = this.isBought(stage)
      showTrackPrice(view[`m_btn_buy${stage}`], data, stage)
    }
    view.m_btn_one_key.grayed = !this.refreshRedPoint()
    this.setProgressValue()
    view.m_list_level.fill(passLevels(), (row, level) => this.drawLevel(row, level))
    // A stage that was just bought also brings the prizes of levels far above.
    view.m_list_level.openAt(this.rowToShow, true, TRACKS.filter(track => this.isBought(track)).length)
    this.countdown(view.m_txt_time, data.endTime)
    this.countdown(view.m_txt_week, data.refreshTime)
  }

  private get shownTracks(): ReturnType<typeof shownTracks> {
    return shownTracks(this.isBought(1) || this.isBought(2))
  }

  /**
   * A prize to take goes before progress: with one due at row 2 and level 9 reached, the list
   * opens at 2. With none due it opens by the reached level.
   */
  private get rowToShow(): number {
    return this.refreshRedPoint() ? this.findPosition() : this.level
  }

  private get level(): number {
    return reachedLevel()
  }

  /** At the top the bar is full, with the last step. */
  private setProgressValue(): void {
    const { level } = this
    // Scores are totals, so the bar shows the distance from one to the next. With 100 for the
    // reached level, 250 for the next and 180 owned, it stands at 80 of 150. If there is no next
    // and the last two are 900 and 1000, it is 100 of 100.
    const [below, reached, next] = [-1, 0, 1].map(by => MysticRealmScoreTableData.getData(level + by)?.score)
    const { m_pro_level: bar, m_txt_level: text } = this.view
    text.text = level
    bar.max = next === undefined ? reached! - (below ?? 0) : next - reached!
    bar.value = next === undefined ? bar.max : countOfItem(PASS_SCORE) - reached!
  }

  private drawLevel(row: UI_ItemMythicPlusGatePass, level: MysticRealmScoreTableData): void {
    row.name = `level_${level.id}`
    row.c_tracks.page = this.shownTracks
    row.m_txt_level.text = level.id
    // The exact level is tested first, since it is unlocked as well and would otherwise look like
    // the ones below it.
    row.c_stateCondition.page =
      level.id === this.level ? 'reached' : this.curLineIsUnlock(level.id) ? 'unlocked' : 'locked'
    // The line between levels has two halves; the first row has none leading in and the last none
    // leading on.
    row.m_way_here.visible = level !== passLevels()[0]
    row.m_way_on.visible = level !== passLevels().at(-1)
    for (const track of TRACKS) {
      const cell = row[`m_item_track${track}`]
      const state = this.curItemAwardState(level.id, track)
      const isBought = this.isBought(track)
      // A track that isn't bought counts as for sale just where recharging is allowed. Elsewhere a
      // click goes on to the claim request and not to the buying panel.
      const isForSale = !isBought && game.mayRecharge()
      cell.c_state.page = REWARD_PAGES[state]
      cell.c_isrecharge.pageIf('bought', isBought)
      // The last argument is false where the click has its own purpose: a track for sale, or a
      // prize in state 1 that can be taken.
      showItem(cell, level[TRACK_PRIZES[track]][0], !isForSale && state !== 1)
      cell.m_click.setClick(cell, () =>
        isForSale
          ? this.openBuy()
          : SendRole.__cs__p_role_mysticrealmreceivepassprize({ type: track, passLevelID: level.id }),
      )
    }
  }

  private openBuy(): void {
    MythicPlusGatePassBuyControl.getInstance().scene.showScene()
  }
}
