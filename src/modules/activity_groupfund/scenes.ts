import { activityPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const fundScenes = {
  tasks: { id: 52_040, ...activityPage },
  ladders: { id: 52_041, ...panel },
} satisfies Scenes
