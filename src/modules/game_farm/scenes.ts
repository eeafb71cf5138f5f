import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const farmScenes = {
  main: { id: 10030, ...panel },
  planting: { id: 10031, ...dialog },
  lease: { id: 10032, ...dialog },
  speedUp: { id: 10033, ...dialog },
  harvest: { id: 10034, ...dialog },
} satisfies Scenes
