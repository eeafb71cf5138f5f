import { activityPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const firstChargeScenes = {
  main: { id: 51001, ...panel },
  oneYuan: { id: 51002, ...panel },
  channel: { id: 51003, ...activityPage },
  tiers: { id: 51004, ...panel },
} satisfies Scenes
