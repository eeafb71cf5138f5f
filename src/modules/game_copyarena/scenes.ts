/*
 * Gives the copy arena's page its scene id, as a panel.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const copyArenaScenes = { main: { id: 27030, ...panel } } satisfies Scenes
