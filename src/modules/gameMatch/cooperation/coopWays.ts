import { onDemand } from '@/common/subloading/onDemand'

const withPanel = onDemand(() => import('../panel_matching/SelectCooperationControl'))

export const fetchCooperation = (): void =>
  withPanel.whenIdle(({ SelectCooperationControl }) => SelectCooperationControl.getInstance())

export const openCooperation = (): void =>
  withPanel(({ SelectCooperationControl }) => SelectCooperationControl.getInstance().scene.showScene())
