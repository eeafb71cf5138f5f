import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const partnerScenes = {
  explore: { id: 24020, ...dialog },
  upgradeInfo: { id: 24021, ...dialog },
} satisfies Scenes
