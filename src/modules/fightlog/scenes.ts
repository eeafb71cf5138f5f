import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const fightLogScenes = { main: { id: 21030, ...dialog } } satisfies Scenes
