/*
 * Gives the event's three scenes their ids and display settings.
 */
import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const qixiScenes = {
  main: { id: 56040, ...panel },
  tasks: { id: 56041, ...dialog },
  preview: { id: 56042, ...dialog },
} satisfies Scenes
