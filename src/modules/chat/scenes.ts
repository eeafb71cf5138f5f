import { panel, SceneId, type Scenes } from '@/common/scene/sceneKinds'

export const chatScenes = {
  main: { id: SceneId.chat, ...panel },
} satisfies Scenes
