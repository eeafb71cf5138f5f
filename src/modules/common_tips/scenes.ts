/*
 * Gives each dialog of the common tips its scene id and the shared dialog settings.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const commonTipsScenes = {
  tips: { id: 1011, ...dialog },
  help: { id: 1012, ...dialog },
  slideHelp: { id: 1013, ...dialog },
  odds: { id: 1014, ...dialog },
} satisfies Scenes
