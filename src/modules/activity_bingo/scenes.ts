import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const bingoScenes = {
  main: { id: 54_020, ...panel },
  tasks: { id: 54_021, ...dialog },
  preview: { id: 54_022, ...dialog },
} satisfies Scenes
