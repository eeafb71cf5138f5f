import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const endScenes = {
  /** It fades in over the battle, so it hides nothing. */
  ladder: { id: 1811, ...panel, hideold: 0 },
  cooperation: { id: 21002, ...panel, hideold: 0 },
  duel: { id: 21003, ...panel, hideold: 0 },
  hurtSummary: { id: 1813, ...dialog },
} satisfies Scenes
