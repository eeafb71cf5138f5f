import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const miniGameScenes = {
  hub: { id: 10010, ...panel },
  levels: { id: 10011, ...panel },
  end: { id: 10012, ...panel, hideold: 0 },
  tower: { id: 10013, ...panel },
  eliminate: { id: 10014, ...panel },
  pairs: { id: 10015, ...panel },
  rollChoice: { id: 10016, ...dialog },
  roll: { id: 10017, ...panel },
} satisfies Scenes
