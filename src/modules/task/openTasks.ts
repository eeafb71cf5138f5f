import { onDemand } from '@/common/subloading/onDemand'

/** What the player is to see among the tasks of the day, however far below it stands. */
export type DailyLine = 'videos' | 'swaps'

const withPanel = onDemand(() => import('./TaskMainControl'))

export const fetchTasks = (): void =>
  withPanel.whenIdle(({ TaskMainControl }) => TaskMainControl.getInstance())

/** Opens the task panel: on the tasks of the day with 0, on the achievements with 1, or else where a prize waits. */
export const openTasks = (tab?: 0 | 1, at?: DailyLine): void =>
  withPanel(({ TaskMainControl }) => TaskMainControl.getInstance().openSceneByType(tab, at))
