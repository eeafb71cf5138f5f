import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const rechargeRebateScenes = { main: { id: 52_090, ...activityPage } } satisfies Scenes
