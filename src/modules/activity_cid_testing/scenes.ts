import { dialog, SceneLayer, type Scenes } from '@/common/scene/sceneKinds'

/** No other screen takes its place. */
const binding = { ...dialog, layer: SceneLayer.top, longtime: 1, queue: 1 } as const

export const cidScenes = {
  realName: { id: 10001, ...binding },
  countdown: { id: 10002, ...binding },
  rechargeAlert: { id: 10003, ...dialog },
} satisfies Scenes
