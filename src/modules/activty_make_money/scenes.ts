import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const makeMoneyScenes = { main: { id: 52010, ...activityPage } } satisfies Scenes
