import { onDemand } from '@/common/subloading/onDemand'

const withPanel = onDemand(() => import('./RankMainControl'))

export const openRanks = (): void =>
  withPanel(({ RankMainControl }) => RankMainControl.getInstance().scene.showScene())
