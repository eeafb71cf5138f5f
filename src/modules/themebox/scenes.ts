/*
 * Gives the track and the two pass dialogs their scene ids and kinds.
 */
import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const themeBoxScenes = {
  track: { id: 13020, ...panel },
  passes: { id: 13021, ...dialog },
  pass: { id: 13022, ...dialog },
} satisfies Scenes
