import { activityPage, dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const blindBoxScenes = {
  main: { id: 53020, ...panel },
  figures: { id: 53021, ...dialog },
  course: { id: 53022, ...dialog },
  inner: { id: 53023, ...activityPage },
} satisfies Scenes
