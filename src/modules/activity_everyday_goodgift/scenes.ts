import { activityPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const goodGiftScenes = {
  main: { id: 51_020, ...activityPage },
  festive: { id: 51_021, ...panel },
} satisfies Scenes
