import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const growUpScenes = { main: { id: 52_050, ...activityPage } } satisfies Scenes
