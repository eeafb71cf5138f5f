import { activityPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const weekGiftScenes = {
  shop: { id: 52001, ...activityPage },
  party: { id: 52002, ...panel },
} satisfies Scenes
