/*
 * Gives the newcomers' page its id and the panel settings.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const welcomeScenes = { main: { id: 51100, ...panel } } satisfies Scenes
