import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const guardScenes = { question: { id: 21040, ...dialog } } satisfies Scenes
