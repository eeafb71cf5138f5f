import { dialog, panel, type Scenes } from '@/common/scene/sceneKinds'

export const guildLeagueScenes = {
  main: { id: 57020, ...panel },
  ranks: { id: 57021, ...dialog },
  logs: { id: 57022, ...dialog },
  matchPrizes: { id: 57023, ...dialog },
  rankPrizes: { id: 57024, ...dialog },
} satisfies Scenes
