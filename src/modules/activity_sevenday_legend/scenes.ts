import { activityPage, type Scenes } from '@/common/scene/sceneKinds'

export const sevenDayScenes = { main: { id: 51060, ...activityPage } } satisfies Scenes
