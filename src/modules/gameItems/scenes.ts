import type { Scenes } from '@/common/scene/sceneKinds'

export const rewardScenes = {
  /** Fills the screen, and darkens what is open by itself. No page that opens meanwhile takes it away. */
  rewards: { id: 1108, coexist: 1, longtime: 1 },
} satisfies Scenes
