import { word } from '@/globals/word'
import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { withWay } from '@/modules/activitys/kit/taskList'
import { showTask, taskState } from '@/modules/panels/showTask'
import { taskAhead } from '@/modules/task/shownTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ActivityTaskTableData } from '@/staticdata/activities'
import { TaskTableData } from '@/staticdata/home'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'

/** A task for each day, by their ids; those that are taken come last. It turns to one that is done. */
export function showRoad(list: UIList<UI_ItemTask>, activityID: number): void {
  const days = (ActivityTaskTableData.getData(activityID)?.dayTasks ?? []).map(({ taskID, beginDay }) => {
    const row = TaskTableData.getData(taskID)!
    const task = VOTaskControl.getInstance().getVOTaskById(taskID)
    return { row, beginDay, isOpen: !!task, shown: task ? withWay(task) : taskAhead(row) }
  })
  const tomorrows = days[days.findLastIndex(({ isOpen }) => isOpen) + 1]
  days.sort((a, b) => +a.shown.isClaimed - +b.shown.isClaimed || a.row.id - b.row.id)
  list.fill(days, (item, day) => {
    item.name = `task_${day.row.id}`
    showTask(item, {
      ...day.shown,
      title: `${word('common_date', day.beginDay)} · ${day.shown.title}`,
      note: day.isOpen ? '' : word(day === tomorrows ? 'txt_tomorrow_unlock' : 'txt_open_last_task'),
      isSpecial: !!day.row.task_achieventment_IsHidden,
    })
  })
  const due = days.findIndex(({ shown }) => taskState(shown) === 'can be claimed')
  if (due >= 0) list.turnTo(due)
}
