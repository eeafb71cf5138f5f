import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const boxRebateScenes = { main: { id: 52_060, ...dialog } } satisfies Scenes
