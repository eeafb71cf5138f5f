import { dialog, type Scenes } from '@/common/scene/sceneKinds'

export const adRewardScenes = { season: { id: 14040, ...dialog } } satisfies Scenes
