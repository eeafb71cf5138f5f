/*
 * Describes the ban-pick scene by its id and the shared panel settings.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const banPickScenes = { main: { id: 26010, ...panel } } satisfies Scenes
