import { onDemand } from '@/common/subloading/onDemand'

const withPanel = onDemand(() => import('./SelectMatchControl'))

export const fetchSelectMatch = (): void =>
  withPanel.whenIdle(({ SelectMatchControl }) => SelectMatchControl.getInstance())

/** 0 versus, 1 co-op. */
export const openSelectMatch = (showType = 0): void =>
  withPanel(({ SelectMatchControl }) => SelectMatchControl.getInstance().showScene(showType))
