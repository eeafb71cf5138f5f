import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const taskScenes = {
  main: { id: 11000, ...dialog },
  phases: { id: 11001, ...dialog },
  swap: { id: 11002, ...dialog },
} satisfies Scenes
