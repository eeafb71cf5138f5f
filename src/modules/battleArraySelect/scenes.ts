import { panel, type Scenes } from '@/common/scene/sceneKinds'

/** They lie over the battle's bars, which must stay as they are. */
const overBattle = { ...panel, hideold: 0 } as const

export const roundScenes = {
  select: { id: 26020, ...overBattle },
  roundEnd: { id: 26021, ...overBattle },
  leagueEnd: { id: 26022, ...overBattle },
} satisfies Scenes
