import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const roleScenes = {
  headInfo: { id: 1212, ...dialog },
  levelChange: { id: 1211, ...dialog },
} satisfies Scenes
