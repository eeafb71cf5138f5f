import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const oldRuneScenes = {
  tips: { id: 25011, ...dialog },
  convert: { id: 25012, ...dialog },
  attributes: { id: 25013, ...dialog },
} satisfies Scenes
