import { TypeActivityID } from '@/consts/TypeActivityID'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import {
  boundsOf,
  LEAGUE_RANK,
  Phase,
  PrizesOf,
} from '@/modules/game_union/union_forever_resound/leagueRules'
import { sociaty } from '@/modules/protocol/sociaty'
import { ForeverResoundSeasonTableData as Season } from '@/staticdata/guild'
import { HallOfFameTableData } from '@/staticdata/matches'
import { DAY_SECONDS } from '@/utils/localDay'
import { placeAmong } from '@/utils/placeAmong'
import { sumOf } from '@/utils/sumOf'
import { Dice } from '../dice'
import { heroesOf } from '../heroes'
import { kept, keptDaily, owesNothing, shared, stillHolds } from '../kept'
import { lineUpOf, lineUps } from '../lineUps'
import { sendMail } from '../mailbox'
import { gemMapOf } from '../modeTeams'
import { enshrine } from '../ranks'
import { isResident, type Role, tell, worldOf } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'
import type { World } from '../world'
import {
  findGuild,
  type Guild,
  guildOf,
  guildsOf,
  keptByGuild,
  memberOf,
  membersOf,
  worldOfGuild,
} from './guilds'

// The guilds' league, the forever resound. Whoever looks at it brings it up to date.

export interface LeagueLog {
  readonly time: number
  readonly role: string
  readonly params: string[]
}

/** The `activityID` of the league's rank list that ranks players, for the hall of fame. */
export const OF_PLAYERS = 1

export const currentSeason = (): Season | undefined =>
  rowsOf(Season).find(({ beginTime, endTime }) => beginTime <= now() && now() < endTime)

export function phase(): number {
  const season = currentSeason()
  return season ? boundsOf(season).filter(time => time <= now()).length : Phase.none
}

const fresh = () => ({
  season: currentSeason()?.id ?? 0,
  isPaid: false,
  signed: [] as string[],
  /** By guild and role id. Points stay with the guild for which they were won. */
  points: {} as Record<number, Record<string, number>>,
  /** By guild. */
  logs: {} as Record<number, LeagueLog[]>,
})

const leagues = shared('guildLeague', fresh)

export function leagueOf(world: World) {
  const league = leagues(world)
  const season = rowOf(Season, league.season)
  if (season && !league.isPaid && now() >= season.showTime) {
    pay(world)
    league.isPaid = true
  }
  return stillHolds(league.season, currentSeason()?.id ?? 0) ? league : Object.assign(league, fresh())
}

export const isSigned = (role: Role): boolean => leagueOf(worldOf(role)).signed.includes(role.id)

export const pointsFor = ({ baseScore, winScore }: Season, isWon: boolean): number =>
  baseScore + (isWon ? winScore : 0)

/** Stays the same for a season: by a higher level, matches that residents have lost would turn into victories. */
const startLevel = keptByGuild(
  'leagueLevel',
  ({ level }) => ({ level }),
  world => leagues(world).season,
)

/**
 * A resident is counted with one match on each day of the fight phase. Higher guilds win more of them, but the highest too
 * lose some: else all would soon have the same points.
 */
export function matchesOfResident(guild: Guild, role: Role): { time: number; points: number }[] {
  const season = rowOf(Season, leagues(role).season)
  if (!season) return []
  // Nobody has fought before the day's matches begin.
  const played = now() + 1 - 3600 * season.matchBeginTime
  const days = Math.ceil((Math.min(played, season.balanceTime) - season.fightTime) / DAY_SECONDS)
  return Array.from({ length: Math.max(0, days) }, (_, day) => season.fightTime + day * DAY_SECONDS)
    .filter(time => time >= memberOf(guild, role)!.joined)
    .map(time => ({
      time,
      points: pointsFor(
        season,
        new Dice(`${role.id} at ${time}`).between(1, 20) <= 8 + startLevel(guild).level,
      ),
    }))
}

export const pointsOfResident = (guild: Guild, role: Role): number =>
  sumOf(matchesOfResident(guild, role), ({ points }) => points)

/** Those who are signed up, the best first. */
export function membersRanked(guild: Guild): { role: Role; score: number }[] {
  const { signed, points } = leagues(worldOfGuild(guild))
  const scoreOf = (role: Role): number =>
    isResident(role) ? pointsOfResident(guild, role) : (points[guild.id]?.[role.id] ?? 0)
  return membersOf(guild)
    .filter(role => isResident(role) || signed.includes(role.id))
    .map(role => ({ role, score: scoreOf(role) }))
    .sort((a, b) => b.score - a.score)
}

export function scoreOfGuild(guild: Guild): number {
  const ofResidents = membersRanked(guild).filter(({ role }) => isResident(role))
  const ofPlayers = Object.values(leagues(worldOfGuild(guild)).points[guild.id] ?? {})
  return sumOf([...ofPlayers, ...ofResidents.map(({ score }) => score)])
}

export function addPoints({ id }: Guild, role: Role, gained: number): void {
  const { points } = leagueOf(worldOf(role))
  points[id] = { ...points[id], [role.id]: (points[id]?.[role.id] ?? 0) + gained }
}

export const rivalsOf = (guild: Guild): Role[] =>
  guildsOf(worldOfGuild(guild))
    .filter(other => other !== guild)
    .flatMap(membersOf)
    .filter(isResident)

function mailPrize(role: Role, prizes: number, place: number): void {
  const row = rowsOf(HallOfFameTableData).find(({ id, num }) => id === prizes && place <= num)
  if (row) sendMail(role, { mailID: row.mailid, values: [place], annex: row.prize })
}

/** The guild for which a player has won most, also if they have left it, or all have and it is no more. */
const bestOf = (role: Role) =>
  Object.entries(leagues(role).points)
    .flatMap(([id, byRole]) => (byRole[role.id] ? { id: Number(id), byRole, own: byRole[role.id] } : []))
    .sort((a, b) => b.own - a.own)
    .at(0)

/** Of players, and of the residents who are in guilds. */
export const scoresOfAll = (world: World): { role: Role; score: number }[] => [
  ...world.players.map(role => ({ role, score: bestOf(role)?.own ?? 0 })),
  ...guildsOf(world)
    .flatMap(membersRanked)
    .filter(({ role }) => isResident(role)),
]

function pay(world: World): void {
  const guildScores = guildsOf(world).map(scoreOfGuild)
  for (const role of world.players) {
    const best = bestOf(role)
    if (!best) continue
    const guild = findGuild(world, best.id)
    const scores = guild ? membersRanked(guild).map(({ score }) => score) : Object.values(best.byRole)
    const guildScore = guild ? scoreOfGuild(guild) : sumOf(scores)
    mailPrize(role, PrizesOf.guilds, placeAmong(guildScores, guildScore))
    mailPrize(role, PrizesOf.members, placeAmong(scores, best.own))
  }
  enshrine(world, { rankType: LEAGUE_RANK, activityID: OF_PLAYERS })
}

// A role's teams.

const chosenTeams = kept('leagueTeams', (): Record<number, readonly number[]> => ({}))

export const leagueDay = keptDaily(
  'leagueDay',
  () => ({
    /** The positions of the teams that have played today. */
    locked: [] as number[],
    /** The usual line-up, if it has played as the first team. */
    usual: undefined as readonly number[] | undefined,
  }),
  owesNothing,
)

/** By position, from 1: the ids of its heroes. Until the player has chosen any, the first is their usual line-up. */
export function leagueTeams(role: Role): Readonly<Record<number, readonly number[]>> {
  const chosen = chosenTeams(role)
  if (Object.keys(chosen).length) return chosen
  return { 1: leagueDay(role).usual ?? lineUpOf(role, lineUps(role).chosen) }
}

export const setLeagueTeams = (role: Role, teams: Record<number, readonly number[]>): void =>
  void Object.assign(chosenTeams(role), teams)

export const arrayOfTeam = (position: number): number =>
  TypeActivityID.ID_DEFUALT_UNION_FOREVER_RUNE + position

export const teamPositions = (): number[] =>
  Array.from({ length: currentSeason()?.arrayMaxIndex ?? 0 }, (_, before) => before + 1)

function teamRecordOf(role: Role, position: number) {
  const heroes = (leagueTeams(role)[position] ?? [])
    .flatMap(heroId => heroesOf(role).find(({ id }) => id === heroId) ?? [])
    .slice(0, TEAM_SIZE)
  return {
    locked: leagueDay(role).locked.includes(position),
    gems: gemMapOf(role, arrayOfTeam(position)),
    heros: mapOf(
      heroes.map(
        ({ id, uuid, level }, at) =>
          [at + 1, { heroID: id, heroUUID: int64Of(uuid), heroLevel: level }] as const,
      ),
    ),
  }
}

export function leagueRecordOf(role: Role) {
  const positions = teamPositions()
  const mayPlay = phase() === Phase.fight && isSigned(role) && guildOf(role)
  return {
    seasonId: currentSeason()?.id ?? 0,
    state: phase(),
    isSigned: isSigned(role),
    matchTimes: mayPlay ? positions.length - leagueDay(role).locked.length : 0,
    teams: mapOf(positions.map(position => [position, teamRecordOf(role, position)] as const)),
  }
}

export const tellLeague = (role: Role): void =>
  tell(role, sociaty.Role_ForeverResoundSync, { data: leagueRecordOf(role) })
