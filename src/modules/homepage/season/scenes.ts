import { dialog, panel, popView, type Scenes } from '@/common/scene/sceneKinds'

export const seasonScenes = {
  main: { id: 23001, ...panel },
  info: { id: 23002, ...dialog },
  open: { id: 23003, ...dialog },
  challenge: { id: 23004, ...panel },
  statueInfo: { id: 23005, ...dialog },
  statueChange: { id: 23006, coexist: 1, mask: 1, celebrates: 1 },
  buffTip: { id: 43002, ...popView },
} satisfies Scenes
