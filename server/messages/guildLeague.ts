import { TEAM_SIZE } from '@/modules/battle/base/rules'
import {
  LEAGUE_RANK,
  LeagueRefusal,
  LogOf,
  Phase,
} from '@/modules/game_union/union_forever_resound/leagueRules'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { Dice } from '../dice'
import type { Feature } from '../features'
import {
  addPoints,
  arrayOfTeam,
  isSigned,
  type LeagueLog,
  leagueDay,
  leagueOf,
  leagueRecordOf,
  leagueTeams,
  matchesOfResident,
  membersRanked,
  OF_PLAYERS,
  phase,
  pointsOfResident,
  rivalsOf,
  scoreOfGuild,
  scoresOfAll,
  setLeagueTeams,
  teamPositions,
  tellLeague,
} from '../guilds/guildLeague'
import { peerAmong } from '../guilds/guildMates'
import { type Guild, guildOf, guildsOf, membersOf, presidentOf } from '../guilds/guilds'
import { gemsOf, wornGem } from '../legendGems'
import { giveGem, isOwnTeam } from '../modeTeams'
import { cardOf } from '../people'
import type { Standing } from '../ranks'
import { isResident, type Role, worldOf } from '../roles'

const DONE = { errCode: 0 }
const INVALID = { errCode: Refusal.invalid }
const MOST_LINES = 30

function signUp(role: Role): void {
  if (!isSigned(role)) leagueOf(worldOf(role)).signed.push(role.id)
}

function residentLogs(guild: Guild): LeagueLog[] {
  const rivals = rivalsOf(guild)
  return membersOf(guild)
    .filter(role => isResident(role) && rivals.length)
    .flatMap(role =>
      matchesOfResident(guild, role).map(({ time, points }) => {
        const rival = peerAmong(rivals, role, new Dice(`rival of ${role.id} at ${time}`))!
        return { time, role: role.id, params: [role.name, guildOf(rival)!.name, rival.name, `+${points}`] }
      }),
    )
}

/** Of the teams that are named, those that may still be changed today. */
const unlocked = (role: Role, positions: readonly number[]): number[] =>
  teamPositions().filter(
    position => positions.includes(position) && !leagueDay(role).locked.includes(position),
  )

const messages = answering(sociaty, {
  /** A guild that comes after the sign-up need not wait for four weeks. */
  __cs__p_role_foreverresoundsync(_, { role }) {
    if (phase() === Phase.fight && guildOf(role)) signUp(role)
    return { ...DONE, data: leagueRecordOf(role) }
  },

  __cs__p_role_foreverresoundsign(_, { role }) {
    if (!guildOf(role)) return { errCode: LeagueRefusal.noGuild }
    if (phase() !== Phase.signUp) return { errCode: Refusal.closed }
    signUp(role)
    tellLeague(role)
    return DONE
  },

  __cs__p_role_foreverresounduphero({ teams }, { role }) {
    const next = { ...leagueTeams(role) }
    for (const position of unlocked(role, teams.keys))
      next[position] = teams.getObj(position)!.heros.values.filter(Boolean)
    const all = Object.values(next).flat()
    const areWhole = Object.values(next).every(({ length }) => !length || length === TEAM_SIZE)
    if (!areWhole || !isOwnTeam(role, all, all.length)) return INVALID
    setLeagueTeams(role, next)
    tellLeague(role)
    return DONE
  },

  __cs__p_role_foreverresoundupgem({ gems }, { role }) {
    const gemOf = (position: number): number => gems.getObj(position)!.gems.getObj(0) ?? 0
    const positions = unlocked(role, gems.keys)
    const wanted = teamPositions().map(at =>
      positions.includes(at) ? gemOf(at) : (wornGem(role, arrayOfTeam(at))?.stack.id ?? 0),
    )
    // No gem serves two teams, also not after one of them has played.
    const chosen = wanted.filter(Boolean)
    if (gemsOf(role).filter(({ stack }) => chosen.includes(stack.id)).length < chosen.length) return INVALID
    // All of them: the first no longer follows the usual line-up, whose next gem may be another team's.
    const given = teamPositions().map((at, n) => giveGem(role, arrayOfTeam(at), wanted[n]))
    tellLeague(role)
    return given.every(Boolean) ? DONE : INVALID
  },

  __cs__p_sociaty_foreverresoundranklist(_, { role }) {
    const guild = guildOf(role)
    if (!guild) return { errCode: LeagueRefusal.noGuild }
    const rankList = membersRanked(guild).map(({ role, score }) => ({ ...cardOf(role), score }))
    return { ...DONE, rankList, totalScore: scoreOfGuild(guild) }
  },

  __cs__p_sociaty_foreverresoundlog(context, { role }) {
    const guild = guildOf(role)
    if (!guild) return { errCode: LeagueRefusal.noGuild, context }
    const played = leagueOf(worldOf(role)).logs[guild.id] ?? []
    const logs =
      context.logType === LogOf.guild
        ? [...played, ...residentLogs(guild)]
        : played.filter(log => log.role === role.id)
    return { ...DONE, context, logList: logs.sort((a, b) => b.time - a.time).slice(0, MOST_LINES) }
  },
})

function standingOf(guild: Guild): Standing {
  const president = presidentOf(guild)
  const sociaty = {
    sociatyid: guild.id,
    sociatyname: guild.name,
    sociatyflag: guild.flag,
    presidentname: president?.name ?? '',
    presidentsex: president ? attribute(president, Attr.ROLE_ATTR_SEX) : 0,
  }
  return { roles: membersOf(guild), score: scoreOfGuild(guild), sociaty }
}

export const feature: Feature = {
  messages,
  worldDay: leagueOf,
  standings(world, { rankType, activityID }) {
    if (rankType !== LEAGUE_RANK) return undefined
    // Asked while the season is being paid.
    if (activityID === OF_PLAYERS)
      return scoresOfAll(world).map(({ role, score }) => ({ roles: [role], score }))
    leagueOf(world)
    return guildsOf(world).map(standingOf)
  },
  residentLeaves: (role, guild) => addPoints(guild, role, pointsOfResident(guild, role)),
}
