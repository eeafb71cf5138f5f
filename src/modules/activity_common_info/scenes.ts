import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const eventInfoScenes = {
  rules: { id: 12_030, ...dialog },
  odds: { id: 12_031, ...dialog },
} satisfies Scenes
