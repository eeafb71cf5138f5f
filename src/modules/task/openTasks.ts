import { onDemand } from '@/common/subloading/onDemand'

const withPanel = onDemand(() => import('./TaskMainControl'))

export const fetchTasks = (): void =>
  withPanel.whenIdle(({ TaskMainControl }) => TaskMainControl.getInstance())

/** Opens the task panel; with 1, on the achievements. */
export const openTasks = (tab = 0): void =>
  withPanel(({ TaskMainControl }) => TaskMainControl.getInstance().openSceneByType(tab))
