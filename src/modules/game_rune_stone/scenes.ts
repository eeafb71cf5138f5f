import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const runeStoneScenes = {
  main: { id: 25001, ...panel },
  info: { id: 537, ...dialog },
  compound: { id: 25002, ...dialog },
  remake: { id: 25003, ...dialog },
  words: { id: 25004, ...dialog },
} satisfies Scenes
