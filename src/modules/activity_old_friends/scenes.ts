import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const oldFriendsScenes = { main: { id: 56001, ...panel } } satisfies Scenes
