import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const newYearScenes = {
  main: { id: 54_070, ...panel },
  invitation: { id: 54_071, ...dialog },
  packet: { id: 54_072, ...dialog },
  details: { id: 54_073, ...dialog },
  question: { id: 54_074, ...dialog },
  withdrawn: { id: 54_075, ...dialog },
} satisfies Scenes
