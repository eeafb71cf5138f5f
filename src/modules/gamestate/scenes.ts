import type { Scenes } from '@/common/scene/sceneKinds'

export const stateScenes = { developerLogin: { id: 1026 } } satisfies Scenes
