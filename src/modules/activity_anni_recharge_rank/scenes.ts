import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const rechargeRankScenes = {
  fans: { id: 52_030, ...panel },
  anniversary: { id: 52_031, ...panel },
  preview: { id: 52_032, ...dialog },
  help: { id: 52_033, ...dialog },
} satisfies Scenes
