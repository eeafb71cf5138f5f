/*
 * Declares the one scene of the rank lists, a dialog.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const rankScenes = { main: { id: 11010, ...dialog } } satisfies Scenes
