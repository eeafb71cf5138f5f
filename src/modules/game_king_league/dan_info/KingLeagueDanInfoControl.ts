import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewKingLeagueDanInfo } from '@/guicode/viewuicode/game_kingLeague'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { fitToList } from '@/modules/panels/fitToList'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { KingsLeagueSeasonLevelTableDataUtils } from '@/modules/utils/leagues'
import { TaskTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { KingLeagueHistoryControl } from '../history/KingLeagueHistoryControl'
import { DAN_TASKS } from '../leagueKinds'
import { levelRow } from '../leagueTexts'
import { kingLeagueScenes } from '../scenes'
import { VOKingLeagueControl } from '../vos/VOKingLeagueControl'

/** The tiers from the top, each with the prize for reaching it. */
export class KingLeagueDanInfoControl extends PanelControl<UI_ViewKingLeagueDanInfo> {
  static readonly getInstance = single(
    () => new KingLeagueDanInfoControl(UI_ViewKingLeagueDanInfo, kingLeagueScenes.danInfo),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_seasons.onClick(this, () => KingLeagueHistoryControl.getInstance().scene.showScene())
  }

  override updateOnShow(): void {
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  protected override draw(): void {
    const { m_list_dan: list } = this.view
    const own = levelRow(VOKingLeagueControl.getInstance().serverData.seasonLevel).group
    const tasks = VOTaskControl.getInstance()
      .getTaskListByShowType(DAN_TASKS)
      .toSorted((a, b) => a.id - b.id)
    const tiers = KingsLeagueSeasonLevelTableDataUtils.groups()
      .values.map((levels, at) => ({ top: levels.at(-1)!, task: tasks.at(at) }))
      .reverse()
    list.fill(tiers, (row, { top, task }) => {
      const { m_item_reward: cell } = row
      row.name = `tier_${top.group}`
      row.c_current.pageIf('own', top.group === own)
      row.m_loader_dan.url = top.danBigUrl
      row.m_txt_name.text = word(top.danNameStr)
      row.m_txt_info.text = word(`kings_league_dan_info_${top.group}`)
      cell.visible = !!task
      if (!task) return
      cell.c_state.selectedIndex = task.state
      showItem(cell, itemsOf(TaskTableData.getData(task.id)!.prizeID)[0], task.state !== TaskState.finished)
      cell.m_click.setClick(this, () => ServiceTask.getInstance().requestC_Role_TakeTask(task.id))
    })
    fitToList(this.view, list)
    const due = tiers.findLastIndex(({ task }) => task?.state === TaskState.finished)
    list.turnTo(due < 0 ? tiers.findIndex(({ top }) => top.group === own) : due)
  }
}
