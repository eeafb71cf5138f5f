import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const braveScenes = {
  main: { id: 54_001, ...activityPage },
  help: { id: 54_002, ...dialog },
  shop: { id: 54_003, ...dialog },
} satisfies Scenes
