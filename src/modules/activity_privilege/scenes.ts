import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const privilegeScenes = {
  main: { id: 51_080, ...panel },
  ambassador: { id: 51_081, ...dialog },
} satisfies Scenes
