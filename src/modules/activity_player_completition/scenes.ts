import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const competitionScenes = { main: { id: 55020, ...panel } } satisfies Scenes
