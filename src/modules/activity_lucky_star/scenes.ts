import { activityPage, dialog, type Scenes } from '@/common/scene/sceneKinds'

export const luckyStarScenes = {
  hall: { id: 53000, ...activityPage },
  floors: { id: 53001, ...dialog },
  coins: { id: 53002, ...dialog },
  nextFloor: { id: 53003, ...dialog },
  starBox: { id: 53004, ...dialog },
} satisfies Scenes
