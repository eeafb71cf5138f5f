import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const kingLeagueScenes = {
  main: { id: 26030, ...panel },
  zone: { id: 26031, ...panel },
  danChange: { id: 26032, ...panel, celebrates: 1 },
  danInfo: { id: 26033, ...dialog },
  history: { id: 26034, ...dialog },
  rank: { id: 26035, ...panel },
  shop: { id: 26036, ...panel },
  note: { id: 26037, ...dialog },
  test: { id: 62001, ...dialog },
} satisfies Scenes
