import { onDemand } from '@/common/subloading/onDemand'

const withPanel = onDemand(() => import('./panel/FightLogControl'))

export const openFightLog = (): void =>
  withPanel(({ FightLogControl }) => FightLogControl.getInstance().triggerOpenPanel())
