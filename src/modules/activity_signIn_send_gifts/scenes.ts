import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const signInGiftScenes = {
  main: { id: 51_030, ...panel },
  unlock: { id: 51_031, ...dialog },
} satisfies Scenes
