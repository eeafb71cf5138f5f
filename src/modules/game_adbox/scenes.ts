import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const adBoxScenes = {
  main: { id: 10040, ...dialog },
  info: { id: 10041, ...dialog },
} satisfies Scenes
