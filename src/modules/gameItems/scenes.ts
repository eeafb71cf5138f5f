import type { Scenes } from '@/common/scene/sceneKinds'

export const rewardScenes = {
  /** Fills the screen, and darkens what is open by itself. */
  rewards: { id: 1108, coexist: 1 },
} satisfies Scenes
