import { dialog, SceneLayer, type Scenes } from '@/common/scene/sceneKinds'

export const loginScenes = {
  /** Above all else, until the connection is back or the player gives up. */
  offNet: { id: 1021, ...dialog, layer: SceneLayer.topMax, longtime: 1, queue: 1 },
} satisfies Scenes
