import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const huntScenes = {
  main: { id: 27050, ...panel },
  match: { id: 27051, ...dialog },
  list: { id: 27052, ...dialog },
  result: { id: 27053, ...panel, hideold: 0 },
} satisfies Scenes
