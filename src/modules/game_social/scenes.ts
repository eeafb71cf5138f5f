import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const socialScenes = {
  main: { id: 24010, ...panel },
  applications: { id: 24011, ...dialog },
} satisfies Scenes
