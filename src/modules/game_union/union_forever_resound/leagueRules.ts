import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import type { ForeverResoundSeasonTableData as Season } from '@/staticdata/guild'
import { onDay } from '@/utils/localDay'

// What client and server both reckon of a season. Times are UTC seconds.

export const Phase = { none: 0, signUp: 1, fight: 2, settlement: 3, rest: 4 } as const
export const LogOf = { guild: 0, own: 1 } as const
export const LeagueRefusal = { notSigned: 104, noGuild: 107, tooFewHeroes: -2307 } as const

export const LEAGUE_RANK = Enum_RANKLIST_TYPE.RANKLIST_TYPE_FOREVER_RESOUND_SOCIATY
/** The ids under which `HallOfFameTableData` has the prizes for a guild's place, and for a member's place in it. */
export const PrizesOf = { guilds: LEAGUE_RANK, members: 1210 } as const
export const LEAGUE_RULES = 857002

/** Phase n lasts from the n-th of these to the next. */
export const boundsOf = (season: Season): number[] => [
  season.beginTime,
  season.fightTime,
  season.balanceTime,
  season.showTime,
  season.endTime,
]

export const hourOfDay = (time: number, hour: number): number => onDay(time * 1000, 0, hour) / 1000

/** The match window on the day of `time`. */
export const windowOf = (season: Season, time: number) => ({
  matchBegin: hourOfDay(time, season.matchBeginTime),
  matchEnd: hourOfDay(time, season.matchEndTime),
})

export function isInWindow(season: Season, time: number): boolean {
  const { matchBegin, matchEnd } = windowOf(season, time)
  return matchBegin <= time && time < matchEnd
}
