import { PanelControl } from '@/common/scene/PanelControl'
import { Aging } from '@/common/time/Aging'
import { word } from '@/globals/word'
import { UI_ViewPlayerCompletitionMain } from '@/guicode/viewuicode/activity_player_completition'
import { showTasks } from '@/modules/activitys/kit/taskList'
import { openRanks } from '@/modules/game_setting/panel_rank/openRanks'
import { VOItemExpControl } from '@/modules/gameRole/vos/VOItemExpControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { RankPrizesControl } from '@/modules/playassemble/kit/RankPrizesControl'
import { TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { GroupMatchRankTableDataUtils } from '@/modules/utils/leagues'
import type { GroupMatchTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { SortType } from './competitionRules'
import { PlayerCompletitionRankControl } from './PlayerCompletitionRankControl'
import { competitionScenes } from './scenes'
import { VoGroupMatchControl } from './vos/VoGroupMatchControl'

/** By sort type, from 1. */
const TITLES = ['entrance_expContest', 'entrance_heroContest', 'entrance_materialContest'] as const

function ownMeasure({ sortType, monitorTaskID }: GroupMatchTableData): number {
  const { level, exp } = MeControl.getInstance().voRole
  if (sortType === SortType.EXP) return VOItemExpControl.getInstance().getTotalExpByLvAndExp(level, exp)
  if (sortType === SortType.HERO) return VOItemControl.getInstance().getHerosArmedGeneral().length
  return VOTaskControl.getInstance().getVOTaskById(monitorTaskID)?.fenzi ?? 0
}

/** The player's standing in their room, over its tasks or its ranking. */
export class PlayerCompletitionMainControl extends PanelControl<UI_ViewPlayerCompletitionMain> {
  static readonly getInstance = single(
    () => new PlayerCompletitionMainControl(UI_ViewPlayerCompletitionMain, competitionScenes.main),
  )

  private readonly store = VoGroupMatchControl.getInstance()
  declare private tabs: Tabs<'tasks' | 'rank'>
  private groupID = 0
  /** What the player had when the page was last drawn. */
  private measured: number | undefined

  override initOnceWhenOnShow(): void {
    const { view } = this
    const ranking = new PlayerCompletitionRankControl(view.m_panel_rank, () => {
      const row = this.store.cfgData
      return row ? ownMeasure(row) : 0
    })
    this.tabs = new Tabs(
      this,
      {
        tasks: {
          title: 'player_completition_tab_tasks',
          redPoint: () => this.store.tasks.some(({ state }) => state === TaskState.finished),
        },
        rank: {
          title: 'player_completition_tab_rank',
          part: ranking,
          opened: () => this.store.requestGroupMatchGetRoomInfo(),
        },
      },
      { list: view.m_list_tab, fillsWidth: true, pages: view.c_type },
    )
    view.m_btn_rank.onClick(this, this.showAwards)
    // The competition has taken their place on the home page.
    view.m_btn_rank_lists.onClick(this, openRanks)
  }

  override updateOnShow(): void {
    const isAllTaken = this.store.tasks.every(({ state }) => state === TaskState.taken)
    this.groupID = this.store.currentGroupID
    this.measured = undefined
    game.setClientData(ClientSlot.competitionSeen, this.groupID)
    this.tabs.open(isAllTaken ? 'rank' : 'tasks')
    if (!isAllTaken) this.store.requestGroupMatchGetRoomInfo()
    this.hear(this.store, 'GROUP_MATCH_CHANGE', () =>
      this.store.currentGroupID === this.groupID ? this.redraw() : this.hideScene(),
    )
    // The rivals go on while the player's phone is locked.
    this.hear(Aging.getInstance(), 'OLD', this.askAgain)
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  override updateOnHide(): void {
    RankPrizesControl.getInstance().hideScene()
  }

  protected override draw(): void {
    const { view } = this
    const { match, cfgData: row, tasks } = this.store
    if (!match || !row) return
    const measure = ownMeasure(row)
    this.followMeasure(measure)
    view.c_sort_type.selectedIndex = row.sortType - 1
    view.c_is_onRank.pageIf('ranked', match.number > 0)
    view.m_txt_title.text = word(TITLES[row.sortType - 1])
    view.m_txt_area_num.text = word('player_completition_group_info', match.roomID)
    view.m_txt_exp.text = measure
    view.m_txt_rank.text = match.number
    view.m_txt_over_value.text = `${Math.max(0, match.percent)}%`
    this.countdown(view.m_txt_time, match.endTime, {
      word: 'common_end_of_activity',
      ended: () => this.hideScene(),
    })
    showTasks(view.m_list_task, tasks)
    standBelow(view.m_host, view.m_list_task)
  }

  /** A prize that was claimed here may bring the player forward. */
  private followMeasure(measure: number): void {
    const before = this.measured
    this.measured = measure
    if (before !== undefined && before !== measure) this.askAgain()
  }

  private askAgain(): void {
    this.store.requestGroupMatchGetRoomInfo(this.store.room?.page)
  }

  private showAwards(): void {
    const bands = (GroupMatchRankTableDataUtils.getHashMap(this.groupID)?.values ?? []).map(rows => ({
      first: rows[0].rank,
      places: rows.length,
      prize: rows[0].prize,
    }))
    RankPrizesControl.getInstance().openScene(bands, word('player_completition_prizes_by_mail'))
  }
}
