/*
 * Gives the event's six scenes their ids; the main one is a panel, the others are dialogs.
 */
import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const newYearScenes = {
  main: { id: 54070, ...panel },
  invitation: { id: 54071, ...dialog },
  packet: { id: 54072, ...dialog },
  details: { id: 54073, ...dialog },
  question: { id: 54074, ...dialog },
  withdrawn: { id: 54075, ...dialog },
} satisfies Scenes
