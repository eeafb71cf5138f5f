import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const growUpScenes = { main: { id: 52050, ...activityPage } } satisfies Scenes
