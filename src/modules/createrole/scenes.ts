/*
 * Declares the role creation scene by its ID alone.
 */
import type { Scenes } from '@/common/scene/sceneKinds'

export const createRoleScenes = { main: { id: 1025 } } satisfies Scenes
