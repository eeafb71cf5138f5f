/*
 * Gives the live TV panel its scene ID and settings.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const liveTvScenes = { main: { id: 59021, ...panel } } satisfies Scenes
