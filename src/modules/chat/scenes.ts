import { panel, SceneId, type Scenes } from '@/common/scene/sceneKinds'

export const chatScenes = {
  main: { id: SceneId.chat, ...panel },
  /** It lies over the field, and closes nothing. */
  battle: { id: 24000, coexist: 1, queue: 1 },
} satisfies Scenes
