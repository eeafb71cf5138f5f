import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const roleScenes = {
  levelChange: { id: 1211, ...dialog },
} satisfies Scenes
