import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const redPacketScenes = { main: { id: 52_070, ...dialog } } satisfies Scenes
