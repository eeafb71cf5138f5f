export const LeagueState = { none: 0, running: 1, over: 3 } as const

/** `mode` of a league's row. All-stars are played with the league's own line-up, and in runs that defeats end. */
export const LeagueMode = { usual: 0, allStars: 1 } as const

export const RankType = { zone: 1, world: 2 } as const

/** Codes of the replies with the league's data and with a rank page. */
export const LeagueRefusal = { over: 1, noPlace: 2, empty: 3 } as const

/** The show type of the tasks that pay for reaching a tier. */
export const DAN_TASKS = 40

export const NORMAL_EXCHANGE_GROUP_ID = 9

/** Above it, a row's `banpick` or `battleArrayGroup` names how the league is played. */
export const LAST_PLAIN_RULE = 100
