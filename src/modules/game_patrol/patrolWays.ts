import { onDemand } from '@/common/subloading/onDemand'

export const withPatrol = onDemand(() => import('./PatrolMainControl'))
