import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const winterScenes = {
  main: { id: 56010, ...panel },
  recharge: { id: 56011, ...dialog },
} satisfies Scenes
