import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const raffleScenes = {
  main: { id: 54_010, ...panel },
  info: { id: 54_011, ...dialog },
} satisfies Scenes
