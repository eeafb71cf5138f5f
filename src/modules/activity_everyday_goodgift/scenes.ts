import { activityPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const goodGiftScenes = {
  main: { id: 51020, ...activityPage },
  festive: { id: 51021, ...panel },
} satisfies Scenes
