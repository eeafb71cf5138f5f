/*
 * Gives the rebate page its scene id.
 */
import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const rechargeRebateScenes = { main: { id: 52090, ...activityPage } } satisfies Scenes
