import { word } from '@/globals/word'
import { taskHooks } from '@/modules/task/taskHooks'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { announce } from './PopUpWindowControl'

const ANY_TASK = 'ui/icon/task/star.png'

export function plugIn(): void {
  taskHooks.playPopUps = () => {
    const finished = VOTaskControl.getInstance().m_taskPopWindows_HashMap
    for (const { tableData } of finished.values)
      announce({
        icon: tableData.task_achieventment_icon || ANY_TASK,
        title: word('Task_details_popupTitle', word(tableData.info, tableData.info3)),
        text: word(tableData.info2, tableData.info3),
      })
    finished.clear()
  }
}
