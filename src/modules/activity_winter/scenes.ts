import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const winterScenes = {
  main: { id: 56_010, ...panel },
  recharge: { id: 56_011, ...dialog },
} satisfies Scenes
