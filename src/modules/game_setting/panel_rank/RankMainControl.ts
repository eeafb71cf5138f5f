/*
 * Runs two paged rank lists and the hall of fame as tabs of one panel. Opening the tab of a list
 * asks the shared store for its first page, and drawing shows the last page that has come of that
 * list, or says why there is none. The hall draws itself in a part of its own, with its own store.
 * This panel only tells it which hall to begin with.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRankMain } from '@/guicode/viewuicode/game_setting'
import { fitToScreen } from '@/modules/panels/fitToScreen'
import { fillPage } from '@/modules/panels/pages'
import { Tabs } from '@/modules/panels/Tabs'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { single } from '@/utils/single'
import { HallOfFameControl } from './HallOfFameControl'
import { rankScenes } from './scenes'
import { showRankRow } from './showRankRow'
import { HallOfFameRequestControl } from './vos/HallOfFameRequestControl'
import { RankListRequestControl } from './vos/RankListRequestControl'

/**
 * The keys are also the names of the tabs, so `draw` can get from the open tab to its rank type.
 */
const LISTS = {
  battle: Enum_RANKLIST_TYPE.RANKLIST_TYPE_BATTLE,
  cooperation: Enum_RANKLIST_TYPE.RANKLIST_TYPE_COOPRATION,
} as const

/** The lists of trophies and of the week's co-op waves, and the hall of fame, on which it opens. */
export class RankMainControl extends PanelControl<UI_ViewRankMain> {
  static readonly getInstance = single(() => new RankMainControl(UI_ViewRankMain, rankScenes.main))

  private readonly store = RankListRequestControl.getInstance()
  private readonly hall = HallOfFameRequestControl.getInstance()
  private tabs!: Tabs<keyof typeof LISTS | 'hall'>
  private hallPanel!: HallOfFameControl
  /**
   * Kept after closing: a later showing without `showHall` begins with the same hall again.
   */
  private hallType = 0

  /** Opens on the hall of fame, with the best of this list. */
  showHall(type: number): void {
    // Has to be set before the scene is shown, because `updateOnShow` reads it.
    this.hallType = type
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    // Makes the callback for one list. It gives no page, so a freshly opened tab starts at page 1.
    const opened = (rankType: number) => (): void => this.store.requestRankData(rankType)
    this.hallPanel = new HallOfFameControl(view.m_panel_hall)
    this.tabs = new Tabs(
      this,
      {
        battle: { title: 'UI_describe_98', opened: opened(LISTS.battle) },
        cooperation: { title: 'UI_describe_99', opened: opened(LISTS.cooperation) },
        hall: {
          title: 'rank_hall',
          part: this.hallPanel,
          // A function, so the red point is worked out when it is asked for, not when the tabs are
          // built.
          redPoint: () => this.hall.checkRedPoint(),
        },
      },
      { list: view.m_list_tab, fillsWidth: true, pages: view.c_type_rank },
    )
  }

  override updateOnShow(): void {
    fitToScreen(this)
    this.store.shownOn(this)
    this.watch(this.hall, 'HALL_CHANGE')
    // Set before the tab opens, so that the hall isn't first drawn with the choice left from last
    // time.
    this.hallPanel.chosen = this.hallType
    this.tabs.open('hall')
  }

  protected override draw(): void {
    const { view, store } = this
    const { current } = this.tabs
    // Beyond this line `current` can only be a key of `LISTS`.
    if (current === 'hall') return
    const rankType = LISTS[current]
    const data = store.pageOf(rankType)
    // Without data, or with a `maxpage` of 0, there are no rows to show, and the text below says
    // why.
    view.c_null_state.pageIf('rows', data?.maxpage)
    view.m_txt_null.text = word(store.isWaiting ? 'list_loading' : data ? 'rank_empty' : 'rank_not_loaded')
    if (!data) return
    const paging = {
      page: data.page,
      pages: data.maxpage,
      // The store keeps the old page until the new one has come, so the list doesn't go blank in
      // between.
      turnTo: (page: number) => store.requestRankData(rankType, page),
    }
    fillPage(view.m_list_rank, data.ranklist, paging, (row, { rankData }) =>
      showRankRow(row, rankType, rankData),
    )
    // If the reply has no row for the player, one is put together with place 0, which stands for
    // not being on the list. Without `data.self` either, `showRankRow` leaves the row as it is.
    showRankRow(
      view.m_item_me,
      rankType,
      data.playerdata ?? { realrank: 0, score: data.selfscore ?? 0, role: data.self },
    )
  }
}
