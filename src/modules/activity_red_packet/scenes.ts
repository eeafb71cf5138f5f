/*
 * Gives the packet's dialog its scene id.
 */
import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const redPacketScenes = { main: { id: 52070, ...dialog } } satisfies Scenes
