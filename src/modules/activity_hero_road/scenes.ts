import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const heroRoadScenes = { main: { id: 51_110, ...panel } } satisfies Scenes
