import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const newHeroScenes = {
  main: { id: 59_010, ...activityPage },
  recommended: { id: 59_011, ...dialog },
} satisfies Scenes
