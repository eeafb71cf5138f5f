import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const taskScenes = {
  main: { id: 11_000, ...dialog },
  phases: { id: 11_001, ...dialog },
  swap: { id: 11_002, ...dialog },
} satisfies Scenes
