import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const journeyScenes = { main: { id: 51070, ...activityPage } } satisfies Scenes
