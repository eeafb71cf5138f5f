import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const guessScenes = {
  main: { id: 59_000, ...panel },
  support: { id: 59_001, ...dialog },
} satisfies Scenes
