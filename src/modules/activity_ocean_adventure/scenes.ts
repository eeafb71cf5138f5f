import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const oceanScenes = {
  main: { id: 53030, ...activityPage },
  wishes: { id: 53031, ...dialog },
  stages: { id: 53032, ...dialog },
} satisfies Scenes
