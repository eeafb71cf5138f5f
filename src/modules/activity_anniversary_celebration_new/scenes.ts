import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const birthdayScenes = { main: { id: 56021, ...dialog } } satisfies Scenes
