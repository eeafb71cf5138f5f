/*
 * Gives each panel of the brave trials its scene id and kind; only `main` is no dialog.
 */
import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const trialsScenes = {
  main: { id: 58001, ...panel },
  buyPower: { id: 58002, ...dialog },
  chapterReward: { id: 58003, ...dialog },
  artifactPreview: { id: 58004, ...dialog },
  artifactInfo: { id: 58005, ...dialog },
  passGift: { id: 58006, ...dialog },
} satisfies Scenes
