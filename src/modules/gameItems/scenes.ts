import { dialog, type Scenes } from '@/common/scene/sceneKinds'

/** Rewards stand in these or behind them, so no page that opens meanwhile takes them away. */
const lasting = { coexist: 1, longtime: 1, celebrates: 1 } as const

export const rewardScenes = {
  /** Fills the screen, and darkens what is open by itself. */
  rewards: { id: 1108, ...lasting },
} satisfies Scenes

export const chestScenes = {
  show: { id: 13001, ...lasting },
  specialCards: { id: 13002, ...lasting },
  opened: { id: 13003, ...lasting },
  general: { id: 13004, ...lasting },
  info: { id: 13005, ...dialog },
  randomInfo: { id: 13006, ...dialog },
  choose: { id: 13007, ...dialog },
} satisfies Scenes
