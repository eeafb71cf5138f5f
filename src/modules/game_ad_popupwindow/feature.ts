import { word } from '@/globals/word'
import { goalIn } from '@/modules/task/shownTask'
import { taskHooks } from '@/modules/task/taskHooks'
import { TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { announce } from './PopUpWindowControl'

const ANY_TASK = 'ui/icon/task/star.png'

export function plugIn(): void {
  taskHooks.playPopUps = () => {
    const finished = VOTaskControl.getInstance().m_taskPopWindows_HashMap
    for (const task of finished.values) {
      const { tableData } = task
      announce({
        icon: tableData.task_achieventment_icon || ANY_TASK,
        title: word('Task_details_popupTitle', word(tableData.info, goalIn(tableData))),
        text: word(tableData.info2, goalIn(tableData)),
        isKnown: () => task.state !== TaskState.finished,
      })
    }
    finished.clear()
  }
}
