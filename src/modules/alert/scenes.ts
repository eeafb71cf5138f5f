import { dialog, SceneLayer, type Scenes } from '@/common/scene/sceneKinds'

/** Above all else, loading screens too, and there until it is answered. */
const question = { ...dialog, layer: SceneLayer.topMax, longtime: 1, queue: 1 } as const

export const alertScenes = {
  alert: { id: 1001, ...question },
  offline: { id: 1002, ...question },
  feed: { id: 1003, ...dialog },
  permission: { id: 1004, ...question },
} satisfies Scenes
