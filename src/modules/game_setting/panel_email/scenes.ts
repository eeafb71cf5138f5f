import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const emailScenes = {
  main: { id: 1221, ...dialog },
  info: { id: 1222, ...dialog },
} satisfies Scenes
