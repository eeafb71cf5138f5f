import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const oceanScenes = {
  main: { id: 53_030, ...activityPage },
  wishes: { id: 53_031, ...dialog },
  stages: { id: 53_032, ...dialog },
} satisfies Scenes
