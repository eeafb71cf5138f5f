/*
 * Declares the main page's scene: its id plus the shared panel settings.
 */
import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const winStreakScenes = { main: { id: 27010, ...panel } } satisfies Scenes
