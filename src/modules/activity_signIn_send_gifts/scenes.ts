import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const signInGiftScenes = {
  main: { id: 51030, ...panel },
  unlock: { id: 51031, ...dialog },
} satisfies Scenes
