import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const treasureHuntScenes = {
  main: { id: 53_040, ...panel },
  info: { id: 53_041, ...dialog },
  preview: { id: 53_042, ...dialog },
} satisfies Scenes
