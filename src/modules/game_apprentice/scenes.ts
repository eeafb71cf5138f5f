/*
 * Gives each dialog of the feature its scene id, on top of the shared `dialog` settings.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const apprenticeScenes = {
  tips: { id: 335, ...dialog },
  applications: { id: 24030, ...dialog },
  honour: { id: 24031, ...dialog },
  history: { id: 24032, ...dialog },
  lostTime: { id: 24033, ...dialog },
  graduated: { id: 24034, ...dialog },
} satisfies Scenes
