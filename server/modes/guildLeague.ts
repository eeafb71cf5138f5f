import { FightType } from '@/modules/battle/base/fightTypes'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import {
  isInWindow,
  LeagueRefusal,
  LogOf,
  Phase,
} from '@/modules/game_union/union_forever_resound/leagueRules'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import { give } from '../bag'
import { roll, summed } from '../drops'
import { lateAfter } from '../events/ranking'
import { type Fighter, fighterOf, robotFor } from '../fighters'
import {
  addPoints,
  arrayOfTeam,
  currentSeason,
  isSigned,
  leagueDay,
  leagueOf,
  leagueTeams,
  phase,
  pointsFor,
  rivalsOf,
  scoreOfGuild,
  teamPositions,
} from '../guilds/guildLeague'
import { peerAmong } from '../guilds/guildMates'
import { findGuild, type Guild, guildOf, guildsOf, membersOf } from '../guilds/guilds'
import { addLast } from '../history'
import { isPerson, type Seat } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'
import { isOwnTeam } from '../modeTeams'
import { cardOf } from '../people'
import { type Role, tell, worldOf } from '../roles'
import { now, present } from '../time'
import { amongEquals, withFightSpeed } from '../versus'
import { mapOfOne } from '../wire'

// A match of the guilds' league. A wish names the position of the team.

const fightType = FightType.foreverResound
const MOST_LOGS = 200

/** Adds to the role's points for its guild. */
function score(role: Role, guild: Guild, rival: Fighter, gained: number): void {
  const { logs } = leagueOf(worldOf(role))
  const log = {
    time: now(),
    role: role.id,
    params: [role.name, rival.sociatyName ?? '', rival.nickName, `+${gained}`],
  }
  addPoints(guild, role, gained)
  logs[guild.id] ??= []
  addLast(logs[guild.id], log, MOST_LOGS)
  for (const member of membersOf(guild))
    tell(member, sociaty.Sociaty_ForeverResoundLog, { context: { logType: LogOf.guild }, logList: [log] })
}

/** Kept with a seat. */
interface Entry {
  readonly fightspeed: number
  /** The id of the guild for which its player came into the match: they may leave it, and others take its name. */
  readonly guild: number
}

/** A robot has only the name of one. */
const guildOfSeat = (role: Role, seat: Seat<Entry>): Guild | undefined =>
  isPerson(seat)
    ? findGuild(role, seat.note.guild)
    : guildsOf(role).find(({ name }) => name === seat.fighter.sociatyName)

/** The end screen shows each guild's points beside its name. The rival may be scored a moment later; a robot wins none. */
function rivalSide(role: Role, seat: Seat<Entry>, hasWon: boolean) {
  const season = currentSeason()
  const guild = guildOfSeat(role, seat)
  if (!season || !guild) return {}
  const isScored = isPerson(seat) && (hasWon || !seat.hasGivenUp)
  const addScore = isScored ? pointsFor(season, hasWon) : 0
  return { addScore, score: scoreOfGuild(guild) + (seat.isSettled ? 0 : addScore) }
}

export default {
  fightType,
  hasQueue: true,

  refusal(role, { params: [position] }) {
    if (!guildOf(role) || !isSigned(role)) return Refusal.notAllowed
    if (phase() !== Phase.fight || !isInWindow(currentSeason()!, now())) return Refusal.closed
    if (!teamPositions().includes(position)) return Refusal.invalid
    if (leagueDay(role).locked.includes(position)) return Refusal.limit
    return isOwnTeam(role, leagueTeams(role)[position] ?? [], TEAM_SIZE)
      ? undefined
      : LeagueRefusal.tooFewHeroes
  },

  fits: (one, other) => guildOf(one.role) !== guildOf(other.role) && amongEquals.fits(one, other),

  fighter: (role, { params: [position] }) => ({
    ...fighterOf(role, tallyOf(role, fightType), arrayOfTeam(position), leagueTeams(role)[position]),
    sociatyName: guildOf(role)!.name,
  }),

  enter(role, { params: [position] }) {
    const today = leagueDay(role)
    today.locked.push(position)
    today.usual ??= leagueTeams(role)[1]
    return { fightspeed: withFightSpeed.enter(role), guild: guildOf(role)!.id }
  },
  extra: ({ note: { fightspeed } }) => ({ duleData: mapOfOne({ fightspeed }) }),

  refund(role, { wish }) {
    const today = leagueDay(role)
    today.locked = today.locked.filter(position => position !== wish.params[0])
    if (!today.locked.length) today.usual = undefined
  },

  /** A robot that fits the player, in the name of another guild's resident. */
  fillIn({ fighter }, role) {
    const rival = peerAmong(rivalsOf(guildOf(role)!), role)
    if (!rival) return robotFor(fighter)
    const { nickName, sex, level, score, maxScore, headID, headFrameID, sociatyName } = cardOf(rival)
    const looks = { nickName, sex, level, score, maxScore, headID, headFrameID, sociatyName }
    return { ...robotFor(fighter), ...looks }
  },

  settle(role, { isWon, hasFought, own: seat, other, prizes }) {
    const season = currentSeason()
    const guild = guildOfSeat(role, seat) ?? guildOf(role)
    // One that was begun in the fight phase may end in the settlement, but changes no places that have long stood.
    const isInTime = season && present() < lateAfter(season.balanceTime)
    const counts = isInTime && guild && isSigned(role)
    const addScore = counts && hasFought ? pointsFor(season, isWon) : 0
    const loot =
      season && hasFought ? (isWon ? [season.winPrize, season.winCompanion] : [season.losePrize]) : []
    const prize = summed([...loot.flatMap(drop => roll(drop)), ...prizes])
    if (counts) score(role, guild, other!.fighter, addScore)
    give(role, prize)
    const own = { prize, addScore, score: guild ? scoreOfGuild(guild) : 0 }
    const rival = counts ? rivalSide(role, other!, !isWon) : {}
    return {
      foreverResound: mapOfOne(isWon ? { winner: own, loser: rival } : { winner: rival, loser: own }),
    }
  },
} satisfies Mode<Entry>
