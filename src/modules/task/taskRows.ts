import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import type { UI_ItemTaskAchievement, UI_ItemTaskStep } from '@/guicode/viewuicode/game_task'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { hint } from '@/modules/hint/hint'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { shownDrops } from '@/modules/utils/drops'
import { ItemTableData } from '@/staticdata/items'
import { AdRefreshTaskControl } from './panel_ad_refreshTask/AdRefreshTaskControl'
import { ACHIEVEMENT_POINTS, DAILY_POINTS, TaskState } from './taskKinds'
import { ServiceTask } from './vo/ServiceTask'
import type { VOTask } from './vo/VOTask'
import { VOTaskControl } from './vo/VOTaskControl'

/** Closes the panel, and shows a tab of home. */
export type LeaveFor = (homeTab: number) => void

const takeTask = ({ id }: VOTask): void => ServiceTask.getInstance().requestC_Role_TakeTask(id)

export function showTaskRow(row: UI_ItemTaskAchievement, task: VOTask, leaveFor: LeaveFor): void {
  const { tableData, lock } = task
  row.name = `task_${task.id}`
  row.c_state.selectedIndex = task.state
  row.c_unlock.pageIf('locked', lock)
  row.c_way.pageIf('leads somewhere', tableData.jumpType)
  const maySwap = VOTaskControl.getInstance().mayReplace && VideoAdControl.getInstance().isOffered
  row.c_random.pageIf('can be swapped', task.randTaskIndex >= 0 && maySwap)
  row.m_loader_icon.url = tableData.task_achieventment_icon
  row.m_txt_title.text = word(tableData.info)
  row.m_txt_info.text = word(tableData.info2, tableData.info3)
  row.m_txt_lock.text = lock ? word(lock[0], lock[1]) : ''
  row.m_progress.max = task.fenmu
  row.m_progress.value = task.state === TaskState.taken ? task.fenmu : task.fenzi
  showPrize(row, tableData.prizeID)
  row.m_btn_get.setClick(row, () => takeTask(task))
  const functions = NewOpenFunctionControl.getInstance()
  row.m_btn_goto.grayed = !functions.checkIsOpenBuildingOpenState(tableData.functionTriggerId)
  row.m_btn_goto.setClick(row, () => {
    if (functions.checkIsOpenAndShowMsg(tableData.functionTriggerId)) leaveFor(tableData.jumpType)
  })
  row.m_btn_refresh.setClick(row, () => AdRefreshTaskControl.getInstance().showScene(task.id))
}

/** Points stand small above the button, and leave the cell to the real prize. */
function showPrize(row: UI_ItemTaskAchievement, prizeID: number): void {
  const drops = shownDrops(prizeID)
  const points = drops.find(({ dropID }) => dropID === DAILY_POINTS || dropID === ACHIEVEMENT_POINTS)
  showItem(
    row.m_item,
    drops.find(drop => drop !== points),
  )
  row.m_loader_points.url = ItemTableData.getData(points?.dropID ?? 0)?.icon_small ?? ''
  row.m_txt_points.text = points ? `+${points.dropNum}` : ''
}

export interface Step {
  /** One of `TaskState`. */
  readonly state: number
  readonly need: number
  readonly prizeID: number
  take(): void
}

export const stepOf = (task: VOTask): Step => ({
  state: task.state,
  need: task.fenmu,
  prizeID: task.tableData.prizeID,
  take: () => takeTask(task),
})

/** `tooEarly` is what a tap says while it is not reached. */
export function showStep(
  cell: UI_ItemTaskStep,
  { state, need, prizeID, take }: Step,
  tooEarly: WordKey,
): void {
  cell.c_state.selectedIndex = state
  cell.m_txt_need.text = need
  showItem(cell, itemsOf(prizeID)[0], false)
  cell.setClick(cell, () => {
    if (state === TaskState.finished) take()
    else if (state === TaskState.open) hint(tooEarly)
  })
}
