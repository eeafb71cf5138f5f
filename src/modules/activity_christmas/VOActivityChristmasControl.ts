import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { tasksOf } from '@/modules/activitys/tasks'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { ChristmasTask } from './ChristmasTask'

const ofTypes = (activityID: number, ...types: number[]): VOTask[] =>
  tasksOf(activityID).filter(({ tableData }) => types.includes(tableData.clientType))

/** The event has nothing but tasks: a present for coming by, and battles whose prize a video doubles. */
export class VOActivityChristmasControl {
  static signUpTask(activityID: number): VOTask | undefined {
    return ofTypes(activityID, ChristmasTask.signUp)[0]
  }

  /** It is for whoever comes by: the visit itself finishes the task. */
  static hasPresent(activityID: number): boolean {
    return ofTypes(activityID, ChristmasTask.signUp).some(({ state }) => state !== TaskState.taken)
  }

  static battleTasks(activityID: number): VOTask[] {
    return ofTypes(activityID, ChristmasTask.versus, ChristmasTask.cooperation)
  }

  static stateOf({ state, serverData, tableData }: VOTask) {
    if (state !== TaskState.taken) return state === TaskState.open ? 'open' : 'can be claimed'
    return tableData.extraprizeID && !serverData.extraState ? 'can be doubled' : 'claimed'
  }

  static canDouble(activityID: number): boolean {
    const states = tasksOf(activityID).map(VOActivityChristmasControl.stateOf)
    return states.includes('can be doubled') && VideoAdControl.getInstance().isReady
  }
}
