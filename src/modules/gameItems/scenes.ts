import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const rewardScenes = {
  /** Fills the screen, and darkens what is open by itself. No page that opens meanwhile takes it away. */
  rewards: { id: 1108, coexist: 1, longtime: 1 },
} satisfies Scenes

/** Rewards stand behind these, so no page that opens meanwhile takes them away. */
const lasting = { coexist: 1, longtime: 1 } as const

export const chestScenes = {
  show: { id: 13001, ...lasting },
  specialCards: { id: 13002, ...lasting },
  opened: { id: 13003, ...lasting },
  general: { id: 13004, ...lasting },
  info: { id: 13005, ...dialog },
  randomInfo: { id: 13006, ...dialog },
  choose: { id: 13007, ...dialog },
} satisfies Scenes
