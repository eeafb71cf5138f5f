import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const flashSaleScenes = { main: { id: 52021, ...dialog } } satisfies Scenes
