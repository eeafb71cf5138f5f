import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const rankScenes = { main: { id: 11_010, ...dialog } } satisfies Scenes
