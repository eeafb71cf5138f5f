import { scoreAfterReset } from '@/modules/homepage/season/seasonRules'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SeasonTableData } from '@/staticdata/leagues'
import { SEASON_DAYS } from '../content/seasons'
import { attribute } from './attributes'
import { kept, keptFor, type Owes, shared } from './kept'
import { isResident, type Role } from './roles'
import { rowsOf } from './tables'
import { dayOf, startOf } from './time'
import type { World } from './world'

// Seasons follow each other without a gap, counted from the zone's first day.

declare module './features' {
  interface Feature {
    /** The role's first day in a new season. Its trophies have been reset; the season that it last saw is given. */
    newSeason?: (role: Role, ended: SeasonTableData) => void
  }
}

const calendar = shared('seasons', () => ({ firstDay: dayOf() }))

/** The zone's first season is 1. Unlike the id of a season's row, no number comes twice. */
export const seasonNumber = (where: World | Role): number =>
  Math.floor(Math.max(0, dayOf() - calendar(where).firstDay) / SEASON_DAYS) + 1

export function seasonRow(number: number): SeasonTableData {
  const all = rowsOf(SeasonTableData)
  return all[(number - 1) % all.length]
}

export const seasonOf = (where: World | Role): SeasonTableData => seasonRow(seasonNumber(where))

/** UTC seconds. */
export const seasonEnd = (where: World | Role, number = seasonNumber(where)): number =>
  startOf(calendar(where).firstDay + number * SEASON_DAYS)

export const seasonBegin = (where: World | Role): number => seasonEnd(where, seasonNumber(where) - 1)

export const keptForSeason = <T>(
  name: string,
  make: (role: Role) => T,
  settle: NoInfer<Owes<T, (role: Role, data: T, season: number) => void>>,
) => keptFor(name, seasonNumber, make, settle)

export interface SeasonRoad {
  /** The season that the role is in: the zone's, from its first day there on. */
  number: number
  /** By prize id. */
  claims: Record<number, { isPrize: boolean; isExtra: boolean }>
  forever: SeasonRoad['claims']
}

export const roadOf = kept(
  'season',
  (role): SeasonRoad => ({
    number: seasonNumber(role),
    claims: {},
    forever: {},
  }),
)

/** As others see and rank them: a player who has not come since the season's begin would else stand above all who have. */
export function trophiesOf(role: Role): number {
  const score = attribute(role, Attr.ROLE_ATTR_SCORE)
  const { number } = roadOf(role)
  const isUpToDate = isResident(role) || number === seasonNumber(role)
  return isUpToDate ? score : scoreAfterReset(seasonRow(number), score)
}
