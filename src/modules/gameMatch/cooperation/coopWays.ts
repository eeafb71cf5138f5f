import { panelOnDemand } from '@/common/subloading/onDemand'

export const openCooperation = panelOnDemand(
  () => import('../panel_matching/SelectCooperationControl'),
  'SelectCooperationControl',
)
