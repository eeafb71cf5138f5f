import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const treasureHuntScenes = {
  main: { id: 53040, ...panel },
  info: { id: 53041, ...dialog },
  preview: { id: 53042, ...dialog },
} satisfies Scenes
