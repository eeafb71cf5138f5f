import { dialog, homePage, type Scenes } from '@/common/scene/sceneKinds'

export const patrolScenes = {
  main: { id: 10020, ...homePage },
  reward: { id: 10021, ...dialog },
  vip: { id: 10022, ...dialog },
} satisfies Scenes
