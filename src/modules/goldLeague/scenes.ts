import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const goldLeagueScenes = {
  main: { id: 26001, ...panel },
  rank: { id: 26002, ...panel },
  reward: { id: 26003, ...dialog },
  help: { id: 26004, ...dialog },
} satisfies Scenes
