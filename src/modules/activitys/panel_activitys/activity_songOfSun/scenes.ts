import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const songOfSunScenes = { main: { id: 12_020, ...activityPage } } satisfies Scenes
