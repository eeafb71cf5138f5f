import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const chapterScenes = { main: { id: 58010, ...panel } } satisfies Scenes
