import { word } from '@/globals/word'
import { goalIn } from '@/modules/task/shownTask'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { type Announcement, announce, PopUpWindowControl } from './PopUpWindowControl'

const ANY_TASK = 'ui/icon/task/star.png'

/** Tells of the finished tasks in the store's `m_taskPopWindows_HashMap`, and takes them out of it. */
export function announceTasks(): void {
  const finished = VOTaskControl.getInstance().m_taskPopWindows_HashMap
  // Several lists may ask for the same deed, and one line tells of it.
  const news = new Map(finished.values.map(newsOf).map(one => [one.title + one.text, one]))
  for (const one of news.values()) announce(one)
  finished.clear()
  PopUpWindowControl.getInstance().goOn()
}

const newsOf = (task: VOTask): Announcement => ({
  icon: task.tableData.task_achieventment_icon || ANY_TASK,
  title: word('Task_details_popupTitle', word(task.tableData.info, goalIn(task.tableData))),
  text: word(task.tableData.info2, goalIn(task.tableData)),
  isKnown: () => task.state !== TaskState.finished,
  tellAll,
})

const tellAll = (tasks: readonly Announcement[]): Announcement => ({
  icon: ANY_TASK,
  title: word('tasks_done', tasks.length),
  text: word('tasks_done_prizes'),
  isKnown: () => tasks.every(task => task.isKnown?.()),
})
