import { activityPage, dialog, homePage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const mallScenes = {
  main: { id: 14010, ...homePage },
  buy: { id: 14011, ...dialog },
  quickShop: { id: 14012, ...dialog },
  weeksCard: { id: 14014, ...dialog },
  skinShow: { id: 14015, ...panel },
  monthCards: { id: 14016, ...activityPage },
} satisfies Scenes
