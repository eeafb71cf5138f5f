import type { Hours } from '@/modules/playassemble/hours'
import type { ActivityGodDemonTableData } from '@/staticdata/activityMatches'

// What client and server agree on about gods and demons.

export const TeamType = { god: 1, demon: 2 } as const
/** A guild takes part once it is older than this. */
export const GUILD_DAYS = 7

/** The table writes 12:30 as 1230, and only the hours count. Without an end it is open until midnight. */
export const battleHours = ({ fightStartTime, fightEndTime }: ActivityGodDemonTableData): Hours => [
  Math.floor(fightStartTime / 100),
  fightEndTime ? Math.floor(fightEndTime / 100) : 24,
]
