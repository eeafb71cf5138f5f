import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const braveScenes = {
  main: { id: 54001, ...activityPage },
  help: { id: 54002, ...dialog },
  shop: { id: 54003, ...dialog },
} satisfies Scenes
