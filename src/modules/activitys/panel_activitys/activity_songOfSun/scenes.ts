import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const songOfSunScenes = { main: { id: 12020, ...activityPage } } satisfies Scenes
