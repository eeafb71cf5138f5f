/*
 * Gives each page of the event its scene id and its kind, panel or dialog.
 */
import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const godScenes = {
  main: { id: 55010, ...panel },
  rank: { id: 55011, ...panel },
  packs: { id: 55012, ...dialog },
  exchange: { id: 55013, ...dialog },
  tasks: { id: 55014, ...dialog },
  result: { id: 55015, ...panel, hideold: 0 },
} satisfies Scenes
