import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const turntableScenes = { main: { id: 53050, ...activityPage } } satisfies Scenes
