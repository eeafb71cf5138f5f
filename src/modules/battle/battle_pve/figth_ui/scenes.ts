/*
 * Scene entries of the trial's panels. `hideold` stands after the spread, so its 0 wins.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const trialScenes = {
  hud: { id: 58020, coexist: 1, queue: 1 },
  selectEquip: { id: 58021, ...panel, hideold: 0 },
  pause: { id: 58022, ...panel, hideold: 0 },
  over: { id: 58023, ...panel, hideold: 0 },
} satisfies Scenes
