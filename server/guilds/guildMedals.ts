import { TopGrade } from '@/modules/game_union/union_battle/warKinds'
import { SociatyCourageMedalGainWay, SociatyGradeSubTableData } from '@/staticdata/guild'
import { sumOf } from '@/utils/sumOf'
import { MEDALS_PER_DEED } from '../../content/guild'
import { Dice } from '../dice'
import { shared } from '../kept'
import { isResident, type Role } from '../roles'
import { seasonEnd, seasonNumber } from '../seasons'
import { rowOf, rowsOf } from '../tables'
import { dayOf } from '../time'
import type { World } from '../world'
import {
  type Guild,
  guildDay,
  guildOf,
  guildsOf,
  keptByGuild,
  keptByGuildDaily,
  levelRowOf,
  memberOf,
  membersOf,
  tellMembership,
  worldOfGuild,
} from './guilds'

// Members earn medals for their guild. They count for a season; a day's full measure of them is a star of its grade.

/** By role id, also of those who have left. */
const seasonMedals = keptByGuild(
  'seasonMedals',
  (): Record<string, number> => ({}),
  seasonNumber,
  (guild, medals, season) => {
    const { level, grade, gradeSub } = guild
    const ofResidents = membersOf(guild).filter(isResident)
    const earned = [
      ...Object.values(medals),
      ...ofResidents.map(role => medalsOfResident(guild, role, season)),
    ]
    medalHooks.seasonEnded?.(guild, season, {
      level,
      grade,
      gradeSub,
      medals: sumOf(earned),
    })
  },
)

/** How far a guild has come in a season. */
export interface Standing {
  readonly level: number
  readonly grade: number
  readonly gradeSub: number
  readonly medals: number
}

export const medalHooks: {
  /** A guild's season is over: its members' boxes come by mail. */
  seasonEnded?: (guild: Guild, season: number, standing: Standing) => void
} = {}

const dayMedals = keptByGuildDaily('dayMedals', () => ({
  byRole: {} as Record<string, number>,
  hasStar: false,
}))

/** Residents who were removed: the last day that the guild's tallies hold of them. They may come back on it. */
const talliedTo = keptByGuild('talliedResidents', (): Record<string, number> => ({}), seasonNumber)

/** Residents never act: each is counted with the same number for every day. */
export function medalsOf(guild: Guild, role: Role): { day: number; season: number } {
  if (!isResident(role))
    return { day: dayMedals(guild).byRole[role.id] ?? 0, season: seasonMedals(guild)[role.id] ?? 0 }
  return {
    day: talliedTo(guild)[role.id] === dayOf() ? 0 : dailyMedals(role),
    season: medalsOfResident(guild, role, seasonNumber(worldOfGuild(guild))),
  }
}

const dailyMedals = (role: Role): number => new Dice(`medals of ${role.id}`).between(15, 25)

function medalsOfResident(guild: Guild, role: Role, season: number): number {
  const world = worldOfGuild(guild)
  const since = Math.max(memberOf(guild, role)!.joined, seasonEnd(world, season - 1))
  const first = Math.max(dayOf(since), (talliedTo(guild)[role.id] ?? 0) + 1)
  const last = Math.min(dayOf(), dayOf(seasonEnd(world, season) - 1))
  return dailyMedals(role) * Math.max(0, last - first + 1)
}

export function medalsOfGuild(guild: Guild): { day: number; season: number } {
  const ofResidents = membersOf(guild)
    .filter(isResident)
    .map(role => medalsOf(guild, role))
  return {
    day: sumOf([...Object.values(dayMedals(guild).byRole), ...ofResidents.map(({ day }) => day)]),
    season: sumOf([...Object.values(seasonMedals(guild)), ...ofResidents.map(({ season }) => season)]),
  }
}

function tally(guild: Guild, { id }: Role, { day, season }: { day: number; season: number }): void {
  const [today, all] = [dayMedals(guild).byRole, seasonMedals(guild)]
  today[id] = (today[id] ?? 0) + day
  all[id] = (all[id] ?? 0) + season
}

/** Of a resident who is removed. */
export function keepMedals(guild: Guild, role: Role): void {
  tally(guild, role, medalsOf(guild, role))
  talliedTo(guild)[role.id] = dayOf()
}

/** `way` is one of `MedalWay`. */
export function earnMedals(role: Role, way: number): void {
  const guild = guildOf(role)
  const { medals } = guildDay(role)
  const earned = Math.min(
    MEDALS_PER_DEED,
    rowOf(SociatyCourageMedalGainWay, way)!.dayMedal - (medals[way] ?? 0),
  )
  if (!guild || earned <= 0) return
  const today = dayMedals(guild)
  medals[way] = (medals[way] ?? 0) + earned
  tally(guild, role, { day: earned, season: earned })
  if (!today.hasStar && medalsOfGuild(guild).day >= levelRowOf(guild).maxDayMedal) {
    today.hasStar = true
    addStar(guild)
  }
  tellMembership(role)
}

function addStar(guild: Guild): void {
  const steps = rowsOf(SociatyGradeSubTableData)
  const at = steps.findIndex(({ grade, gradeSub }) => grade === guild.grade && gradeSub === guild.gradeSub)
  const next = steps[at + 1]
  guild.gradeExp += levelRowOf(guild).addGradeExp
  if (next && guild.gradeExp >= steps[at].maxExp)
    Object.assign(guild, { grade: next.grade, gradeSub: next.gradeSub, gradeExp: 0 })
}

/** A guild may come to the top by its medals while it fights for it in the war: nothing leads further. */
export function setGrade(guild: Guild, grade: number): void {
  if (grade > TopGrade.king) return
  Object.assign(guild, { grade: Math.max(1, grade), gradeSub: 1, gradeExp: 0 })
}

const gradeSeason = shared('guildGradeSeason', world => ({ number: seasonNumber(world) }))

/** Once in a new season: every guild begins it one grade lower. */
export function resetGrades(world: World): void {
  if (gradeSeason(world).number === seasonNumber(world)) return
  gradeSeason(world).number = seasonNumber(world)
  for (const guild of guildsOf(world)) {
    // The old season is closed before that.
    seasonMedals(guild)
    setGrade(guild, guild.grade - 1)
  }
}
