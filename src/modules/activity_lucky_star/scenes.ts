import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const luckyStarScenes = {
  hall: { id: 53_000, ...activityPage },
  floors: { id: 53_001, ...dialog },
  coins: { id: 53_002, ...dialog },
  nextFloor: { id: 53_003, ...dialog },
  starBox: { id: 53_004, ...dialog },
} satisfies Scenes
