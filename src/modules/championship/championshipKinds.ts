/** The `type` of a championship's row. */
export const ChampionshipKind = { newPlayer: 1, fight: 2, cooperation: 3 } as const
