/*
 * Ties the co-op event's one scene ID to the panel settings.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const coopActivityScenes = { main: { id: 27060, ...panel } } satisfies Scenes
