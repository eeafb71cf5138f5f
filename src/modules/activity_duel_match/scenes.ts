import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const duelScenes = {
  main: { id: 55000, ...panel },
  match: { id: 55001, ...dialog },
  rank: { id: 55002, ...dialog },
  tasks: { id: 55003, ...dialog },
  shop: { id: 55004, ...dialog },
} satisfies Scenes
