import { EventType } from '@/modules/activitys/EventType'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'

const shownAs = (showType: number) =>
  VOTaskControl.getInstance()
    .getTaskListByShowType(showType)
    .toSorted((a, b) => a.id - b.id)

const FIRST_WINS = 30
const CHALLENGE = 34

export const firstWinTasks = () => shownAs(FIRST_WINS)
export const limitChallengeTasks = () => shownAs(CHALLENGE)

export const isLimitChallengeDue = (): boolean =>
  !!VOActivityControl.getInstance().running(EventType.coopChallenge) &&
  firstWinTasks().every(({ state }) => state === TaskState.taken)

export const hasRoundReward = (): boolean =>
  (isLimitChallengeDue() ? limitChallengeTasks() : firstWinTasks()).some(
    ({ state }) => state === TaskState.finished,
  )

export const dueRoundPrizes = () =>
  VOTaskControl.getInstance().duePrizesOf(isLimitChallengeDue() ? CHALLENGE : FIRST_WINS)
