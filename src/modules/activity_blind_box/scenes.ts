import { activityPage, dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const blindBoxScenes = {
  main: { id: 53_020, ...panel },
  figures: { id: 53_021, ...dialog },
  course: { id: 53_022, ...dialog },
  inner: { id: 53_023, ...activityPage },
} satisfies Scenes
