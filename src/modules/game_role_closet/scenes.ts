import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const closetScenes = {
  main: { id: 25031, ...panel },
  info: { id: 25032, ...dialog },
  levelUp: { id: 25033, ...dialog, celebrates: 1 },
  preview: { id: 25034, ...panel },
  shop: { id: 25035, ...panel },
  rank: { id: 25036, ...dialog },
} satisfies Scenes
