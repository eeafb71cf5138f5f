import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const qixiScenes = {
  main: { id: 56_040, ...panel },
  tasks: { id: 56_041, ...dialog },
  preview: { id: 56_042, ...dialog },
} satisfies Scenes
