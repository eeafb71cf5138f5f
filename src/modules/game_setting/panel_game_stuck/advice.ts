/*
 * Links the rows of advice to the player's tasks. One row with a finished task is enough for the
 * red point.
 */
import { TaskState } from '@/modules/task/taskKinds'
import { game } from '@/modules/utils/game'
import { rowsOf } from '@/modules/utils/shapes'
import { GameStuckInfoTableData } from '@/staticdata/home'

export const allAdvice = rowsOf(GameStuckInfoTableData)

/**
 * If the task isn't found, the comparison is with undefined, which means no prize.
 */
export const hasPrize = ({ taskId }: GameStuckInfoTableData): boolean =>
  game.task(taskId)?.serverData.taskState === TaskState.finished

export const checkRedPointIsShow = (): boolean => allAdvice().some(hasPrize)
