import { EventType } from '@/modules/activitys/EventType'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { TaskShow, TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'

const shownAs = (showType: number) =>
  VOTaskControl.getInstance()
    .getTaskListByShowType(showType)
    .toSorted((a, b) => a.id - b.id)

export const firstWinTasks = () => shownAs(TaskShow.firstWins)
export const limitChallengeTasks = () => shownAs(TaskShow.coopChallenge)

export const isLimitChallengeDue = (): boolean =>
  !!VOActivityControl.getInstance().running(EventType.coopChallenge) &&
  firstWinTasks().every(({ state }) => state === TaskState.taken)

export const hasRoundReward = (): boolean =>
  (isLimitChallengeDue() ? limitChallengeTasks() : firstWinTasks()).some(
    ({ state }) => state === TaskState.finished,
  )

export const dueRoundPrizes = () =>
  VOTaskControl.getInstance().duePrizesOf(isLimitChallengeDue() ? TaskShow.coopChallenge : TaskShow.firstWins)
