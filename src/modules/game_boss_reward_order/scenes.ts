import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const bountyScenes = {
  main: { id: 27070, ...panel },
  degree: { id: 27071, ...panel },
} satisfies Scenes
