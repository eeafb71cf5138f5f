import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const regressionScenes = { main: { id: 51090, ...panel } } satisfies Scenes
