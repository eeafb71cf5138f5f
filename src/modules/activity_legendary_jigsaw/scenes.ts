import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const jigsawScenes = { main: { id: 54030, ...activityPage } } satisfies Scenes
