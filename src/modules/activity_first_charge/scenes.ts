import { activityPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const firstChargeScenes = {
  main: { id: 51_001, ...panel },
  oneYuan: { id: 51_002, ...panel },
  channel: { id: 51_003, ...activityPage },
  tiers: { id: 51_004, ...panel },
} satisfies Scenes
