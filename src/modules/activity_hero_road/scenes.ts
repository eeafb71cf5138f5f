import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const heroRoadScenes = { main: { id: 51110, ...panel } } satisfies Scenes
