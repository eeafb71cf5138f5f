import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const bingoScenes = {
  main: { id: 54020, ...panel },
  tasks: { id: 54021, ...dialog },
  preview: { id: 54022, ...dialog },
} satisfies Scenes
