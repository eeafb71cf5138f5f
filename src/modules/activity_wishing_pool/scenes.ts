import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const wishingScenes = {
  main: { id: 54060, ...activityPage },
  choice: { id: 54061, ...dialog },
  rewards: { id: 54062, ...dialog },
  packs: { id: 54063, ...dialog },
} satisfies Scenes
