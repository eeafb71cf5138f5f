import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const newHeroScenes = {
  main: { id: 59010, ...activityPage },
  recommended: { id: 59011, ...dialog },
} satisfies Scenes
