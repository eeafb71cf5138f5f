/*
 * The ids of the championship's ranking and help scenes, both opened as dialogs.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const championshipScenes = {
  ranking: { id: 21020, ...dialog },
  help: { id: 21021, ...dialog },
} satisfies Scenes
