import { activityPage, panel, type Scenes } from '@/common/scene/sceneKinds'

export const fundScenes = {
  tasks: { id: 52040, ...activityPage },
  ladders: { id: 52041, ...panel },
} satisfies Scenes
