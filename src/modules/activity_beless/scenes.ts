import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const belessScenes = { main: { id: 56050, ...activityPage } } satisfies Scenes
