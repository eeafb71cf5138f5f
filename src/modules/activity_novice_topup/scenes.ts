import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const noviceScenes = {
  main: { id: 12_001, ...activityPage },
  info: { id: 12_002, ...dialog },
} satisfies Scenes
