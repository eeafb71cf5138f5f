import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const convertScenes = { main: { id: 12_010, ...activityPage } } satisfies Scenes
