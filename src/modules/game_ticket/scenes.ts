/*
 * Declares the ticket alert's scene: its id on top of the shared dialog settings.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const ticketScenes = { alert: { id: 14001, ...dialog } } satisfies Scenes
