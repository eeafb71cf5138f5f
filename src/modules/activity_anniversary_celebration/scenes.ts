import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const anniversaryScenes = { hub: { id: 56020, ...panel } } satisfies Scenes
