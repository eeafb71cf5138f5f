/*
 * Gives each picker scene its own id over the shared panel settings.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const pickerScenes = {
  team: { id: 18020, ...panel },
  teams: { id: 18021, ...panel },
  gems: { id: 18022, ...panel },
  arrayGroup: { id: 18023, ...panel },
} satisfies Scenes
