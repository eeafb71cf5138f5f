import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const liveTvScenes = { main: { id: 59_021, ...panel } } satisfies Scenes
