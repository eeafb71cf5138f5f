/*
 * Declares the notice board's scene as a dialog with its id.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const noticeScenes = { main: { id: 23020, ...dialog } } satisfies Scenes
