/*
 * Gives the challenge's page its scene ID and the panel settings.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const limitChallengeScenes = { main: { id: 27020, ...panel } } satisfies Scenes
