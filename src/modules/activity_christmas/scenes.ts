import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const christmasScenes = { main: { id: 54040, ...activityPage } } satisfies Scenes
