import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const trainScenes = { main: { id: 53010, ...panel } } satisfies Scenes
