import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const singleRechargeScenes = { main: { id: 51_010, ...panel } } satisfies Scenes
