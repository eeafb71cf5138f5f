import { homePage, type Scenes } from '@/common/scene/sceneKinds'

export const playAssembleScenes = { hub: { id: 27000, ...homePage } } satisfies Scenes
