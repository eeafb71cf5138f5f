import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const shareTestScenes = { main: { id: 41001, ...dialog } } satisfies Scenes
