import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const boxRebateScenes = { main: { id: 52060, ...dialog } } satisfies Scenes
