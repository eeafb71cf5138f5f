import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const unboxingScenes = { main: { id: 52061, ...activityPage } } satisfies Scenes
