import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const advanceScenes = { handbook: { id: 1062, ...dialog } } satisfies Scenes
