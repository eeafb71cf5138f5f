import { panel, type Scenes } from '@/common/scene/sceneKinds'

export const guideScenes = {
  levels: { id: 28001, coexist: 1 },
  story: { id: 28002, coexist: 1 },
  rewardHero: { id: 28003, ...panel, hideold: 0 },
  endShow: { id: 28004, ...panel, hideold: 0 },
} satisfies Scenes
