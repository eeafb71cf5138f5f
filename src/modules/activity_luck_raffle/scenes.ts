import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const raffleScenes = {
  main: { id: 54010, ...panel },
  info: { id: 54011, ...dialog },
} satisfies Scenes
