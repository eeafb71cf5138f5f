import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const noviceScenes = {
  main: { id: 12001, ...activityPage },
  info: { id: 12002, ...dialog },
} satisfies Scenes
