import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const loginFundScenes = { main: { id: 52100, ...activityPage } } satisfies Scenes
