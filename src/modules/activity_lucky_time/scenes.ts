import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const luckyTimeScenes = { offer: { id: 55030, ...dialog } } satisfies Scenes
