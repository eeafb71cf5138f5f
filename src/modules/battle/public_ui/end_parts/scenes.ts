import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const endScenes = {
  /** It fades in over the battle, so it hides nothing. */
  ladder: { id: 1811, ...panel, hideold: 0 },
  cooperation: { id: 21002, ...panel, hideold: 0 },
  duel: { id: 21003, ...panel, hideold: 0 },
  arena: { id: 27001, ...panel, hideold: 0 },
  foreverResound: { id: 27002, ...panel, hideold: 0 },
  damageShares: { id: 27003, ...dialog },
  hurtSummary: { id: 1813, ...dialog },
} satisfies Scenes
