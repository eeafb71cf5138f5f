import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const wishingScenes = {
  main: { id: 54_060, ...activityPage },
  choice: { id: 54_061, ...dialog },
  rewards: { id: 54_062, ...dialog },
  packs: { id: 54_063, ...dialog },
} satisfies Scenes
