import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const linkAppScenes = { main: { id: 14030, ...dialog, animation: 0 } } satisfies Scenes
