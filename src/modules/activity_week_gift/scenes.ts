import { activityPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const weekGiftScenes = {
  shop: { id: 52_001, ...activityPage },
  party: { id: 52_002, ...panel },
} satisfies Scenes
