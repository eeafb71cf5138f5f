import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const captainScenes = { main: { id: 54050, ...activityPage } } satisfies Scenes
