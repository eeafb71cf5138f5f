import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const monthSignScenes = { main: { id: 51040, ...panel } } satisfies Scenes
