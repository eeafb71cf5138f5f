import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const matchScenes = {
  matching: { id: 1401, ...panel },
  confirm: { id: 1402, ...dialog },
} satisfies Scenes
