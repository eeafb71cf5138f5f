import { onDemand } from '@/common/subloading/onDemand'

const withPanel = onDemand(() => import('./TaskMainControl'))

/** Opens the task panel; with 1, on the achievements. */
export const openTasks = (tab = 0): void =>
  withPanel(({ TaskMainControl }) => TaskMainControl.getInstance().openSceneByType(tab))
