/*
 * Declares the one scene of the daily sign-in, a dialog.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const signInScenes = { main: { id: 11020, ...dialog } } satisfies Scenes
