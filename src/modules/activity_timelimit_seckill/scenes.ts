import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const flashBagScenes = { main: { id: 52020, ...dialog } } satisfies Scenes
