/*
 * Gives the page and the support dialog their scene ids.
 */
import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const guessScenes = {
  main: { id: 59000, ...panel },
  support: { id: 59001, ...dialog },
} satisfies Scenes
