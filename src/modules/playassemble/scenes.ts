import { dialog, homePage, popView, type Scenes } from '@/common/scene/sceneKinds'

export const playAssembleScenes = {
  hub: { id: 27000, ...homePage },
  rankPrizes: { id: 55040, ...dialog },
  prizeBubble: { id: 62000, ...popView },
} satisfies Scenes
