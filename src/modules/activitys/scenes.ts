import { panel, SceneId, type Scenes } from '@/common/scene/sceneKinds'

export const activityScenes = {
  hub: { id: SceneId.activityHub, ...panel, queue: 1 },
} satisfies Scenes
