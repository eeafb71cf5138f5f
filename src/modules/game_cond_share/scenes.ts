/*
 * Gives the friend share's panel its scene id, as a dialog.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const condShareScenes = { main: { id: 14020, ...dialog } } satisfies Scenes
