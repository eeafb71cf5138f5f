/*
 * Holds the scene entry by which the invitation dialog is opened and closed.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const liveScenes = { invite: { id: 59020, ...dialog } } satisfies Scenes
