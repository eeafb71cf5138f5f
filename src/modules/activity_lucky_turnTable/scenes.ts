import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const turntableScenes = { main: { id: 53_050, ...activityPage } } satisfies Scenes
