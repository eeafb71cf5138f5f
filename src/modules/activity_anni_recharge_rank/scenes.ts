import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const rechargeRankScenes = {
  fans: { id: 52030, ...panel },
  anniversary: { id: 52031, ...panel },
  preview: { id: 52032, ...dialog },
  help: { id: 52033, ...dialog },
} satisfies Scenes
