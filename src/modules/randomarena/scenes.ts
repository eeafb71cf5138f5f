import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const randomArenaScenes = { main: { id: 27040, ...panel } } satisfies Scenes
