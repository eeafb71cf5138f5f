import { battleHours, GUILD_DAYS, TeamType } from '@/modules/activity_god_and_demon/godRules'
import { FightType } from '@/modules/battle/base/fightTypes'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { activity } from '@/modules/protocol/activity'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { grouped } from '@/modules/utils/shapes'
import { ActivityGodDemonTableData } from '@/staticdata/activityMatches'
import { sumOf } from '@/utils/sumOf'
import { sides } from '../../content/events/godVsDemon'
import { attribute } from '../attributes'
import { figureIn, outfitOf } from '../closet'
import { Dice } from '../dice'
import { roll } from '../drops'
import { onEvents } from '../events/course'
import { entrantsOf, mailRankPrize, runInZone } from '../events/entrants'
import { holdPlace, lateAfter, ofRound } from '../events/ranking'
import { answeringIn, keptForRun, type Run, refused, runOfMatch } from '../events/runs'
import type { Feature } from '../features'
import { averageLevel, robotFor } from '../fighters'
import { isOpenFor, trophiesFor } from '../functions'
import { findGuild, type Guild, guildOf, guildsOf, presidentOf } from '../guilds/guilds'
import { roleAt, type Seat, type Wish } from '../matches/Match'
import { lentGem, modeArray, teamFighter, withGem } from '../modeTeams'
import { cardOf } from '../people'
import type { Standing } from '../ranks'
import { isResident, type Role, tell, worldOf } from '../roles'
import { rowOf } from '../tables'
import { dayOf, now } from '../time'
import { type Entry, heroMapOf, lent, ownOrLent, timedMode } from '../timedModes'
import { amongEquals } from '../versus'
import { mapOf, mapOfOne } from '../wire'
import type { World } from '../world'

// Members of guilds fight with the gods' team or the demons'. Their points count for the guild that they signed up with.

const KIND = 'GOD_VS_DEMON'
const { RANKLIST_TYPE_ACTIVITY_GOD_DEMON_PLAYER: PLAYERS, RANKLIST_TYPE_ACTIVITY_GOD_DEMON_SOCIATY: GUILDS } =
  Enum_RANKLIST_TYPE
const BEST_RESIDENT = 1000
const TEAM_TYPES = Object.values(TeamType)

interface Champion {
  readonly sociatyID: number
  readonly sociatyName: string
  godScore: number
  demonScore: number
  battleTimes: number
}

const entrants = entrantsOf<Champion>('gods and demons')
const today = keptForRun(
  'gods and demons day',
  () => ({ battles: 0 }),
  'nothing',
  run => run.day,
)

const championOf = (role: Role, run: Run): Champion | undefined => entrants(role, run)[role.id]
function signUp(
  role: Role,
  run: Run,
  { id: sociatyID, name: sociatyName }: Pick<Guild, 'id' | 'name'>,
): void {
  const blank = { godScore: 0, demonScore: 0, battleTimes: 0 }
  entrants(role, run)[role.id] = { sociatyID, sociatyName, ...blank }
}
const totalOf = (champion?: Champion): number => (champion ? champion.godScore + champion.demonScore : 0)
const rowFor = (id: number) => rowOf(ActivityGodDemonTableData, id)!
const battlesEnd = (run: Run): number => run.end - rowFor(run.id).balanceBeginTime
const isChallenging = (run: Run): boolean => now() < battlesEnd(run)
/** The two take turns by the day. */
const favouredOn = (day: number): number => TEAM_TYPES[day % 2]

const arrayOf = (teamType: number): number => modeArray(FightType.godVsDemon, teamType)
const heroesOf = (role: Role, teamType: number) =>
  sides[teamType - 1].heroes.map(id => ownOrLent(role, id, arrayOf(teamType)))
const gemOf = (role: Role, teamType: number) => lentGem(role, sides[teamType - 1].gem)!

// --- rankings ---

/** Residents fight for the guild in which the round has found them, whoever removes or invites them since then. */
function signResidents({ residents }: World, run: Run): void {
  for (const role of residents)
    if (!championOf(role, run)) signUp(role, run, guildOf(role) ?? { id: 0, name: '' })
}

const guildIdOf = (role: Role, run: Run): number | undefined => championOf(role, run)?.sociatyID

function playersIn(world: World, run: Run): Standing[] {
  signResidents(world, run)
  return ofRound(world, run, role => totalOf(championOf(role, run)), BEST_RESIDENT, {
    during: { begin: run.begin, end: battlesEnd(run) },
    unit: rowFor(run.id).loseScore,
    trophies: trophiesFor(FunctionId.godVsDemon),
  }).filter(({ roles: [role] }) => guildIdOf(role, run))
}

const byScore = (a: Standing, b: Standing): number => b.score - a.score

/** The best first. */
const membersIn = (players: readonly Standing[], run: Run, sociatyID: number): Standing[] =>
  players.filter(({ roles: [role] }) => guildIdOf(role, run) === sociatyID).sort(byScore)

/** What members have won whose roles are deleted since then: they take it from no guild. */
function wonByGone(world: World, run: Run): (sociatyID: number) => number {
  const gone = Object.entries(entrants(world, run)).flatMap(([id, one]) =>
    one && !world.find(id) ? one : [],
  )
  return id => sumOf(gone, one => (one.sociatyID === id ? totalOf(one) : 0))
}

function guildsIn(world: World, run: Run): Standing[] {
  const byThem = wonByGone(world, run)
  const byGuild = grouped(playersIn(world, run), ({ roles: [role] }) => guildIdOf(role, run))
  return guildsOf(world).map(guild => {
    const members = (byGuild[guild.id] ?? []).sort(byScore)
    const { presidentName: presidentname, presidentSex: presidentsex } = presidentIn(world, guild.id)
    return {
      roles: members.flatMap(({ roles }) => roles),
      score: sumOf(members, ({ score }) => score) + byThem(guild.id),
      sociaty: {
        sociatyid: guild.id,
        sociatyname: guild.name,
        sociatyflag: guild.flag,
        presidentname,
        presidentsex,
      },
    }
  })
}

/** By its present name, as long as there is such a guild. */
const guildNameOf = (world: World, { sociatyID, sociatyName }: Champion): string =>
  findGuild(world, sociatyID)?.name ?? sociatyName

function presidentIn(world: World, sociatyID: number) {
  const guild = findGuild(world, sociatyID)
  const president = guild && presidentOf(guild)
  return {
    presidentName: president?.name ?? '',
    presidentSex: president ? attribute(president, Attr.ROLE_ATTR_SEX) : 0,
  }
}

onEvents(KIND, {
  began: (role, run) => signResidents(worldOf(role), run),
  ended(role, run) {
    const champion = championOf(role, run)
    if (!champion || !totalOf(champion)) return
    const { sociatyID } = champion
    const world = worldOf(role)
    const players = playersIn(world, run)
    const byMates = sumOf(membersIn(players, run, sociatyID), ({ score }) => score)
    // Of a guild that all have left, only what was won for it is known.
    const ownGuild = { roles: [role], score: byMates + wonByGone(world, run)(sociatyID) }
    mailRankPrize(role, PLAYERS, players)
    mailRankPrize(role, GUILDS, [...guildsIn(world, run), ownGuild])
  },
})

// --- answers ---

function dataOf(role: Role, run: Run) {
  const champion = championOf(role, run)
  const { sociatyID = 0, godScore, demonScore } = champion ?? {}
  const sociatyName = champion && guildNameOf(worldOf(role), champion)
  const teams = TEAM_TYPES.map(
    type =>
      [type, { heroMap: heroMapOf(heroesOf(role, type)), gemMap: mapOfOne(gemOf(role, type)) }] as const,
  )
  const data = {
    signUp: !!champion,
    sociatyID,
    sociatyName,
    godScore,
    demonScore,
    ...presidentIn(worldOf(role), sociatyID),
    addTeamType: favouredOn(dayOf()),
    dailyBattleTimes: today(role, run).battles,
    fightData: mapOf(teams),
  }
  return { activityID: run.id, data }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_GodVsDemon_SyncData, dataOf(role, run))

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_godvsdemon_syncdata: (_, role, run) => dataOf(role, run),

  __cs__p_activity_godvsdemon_signup(context, role, run) {
    const guild = guildOf(role)
    if (!championOf(role, run)) {
      if (!guild || dayOf() - dayOf(guild.created) <= GUILD_DAYS) return refused(Refusal.notAllowed)
      if (!isOpenFor(role, FunctionId.godVsDemon)) return refused(Refusal.locked)
      signUp(role, run, guild)
    }
    tellData(role, run)
    return { context }
  },

  __cs__p_activity_godvsdemon_sociatyplayerrank(_, role, run) {
    const champion = championOf(role, run)
    if (!champion) return refused(Refusal.locked)
    const players = playersIn(worldOf(role), run).filter(({ score }) => score)
    const rankList = membersIn(players, run, champion.sociatyID).map(({ roles: [member], score }) => {
      const { roleID, nickName, sex, headID, headUrl, headFrameID } = cardOf(member)
      const fashionShow = figureIn(outfitOf(member))
      const card = { roleID, nickName, sex, headID, headUrl, headFrameID, fashionShow }
      const battleTimes = isResident(member)
        ? Math.ceil(score / rowFor(run.id).winScore)
        : championOf(member, run)?.battleTimes
      return { ...card, score, battleTimes }
    })
    return { sociatyName: guildNameOf(worldOf(role), champion), rankList }
  },
})

export const feature: Feature = {
  messages,
  standings(world, { rankType }) {
    const run = rankType === PLAYERS || rankType === GUILDS ? runInZone(world, KIND) : undefined
    return run && (rankType === PLAYERS ? playersIn : guildsIn)(world, run)
  },
}

// --- battles ---

const wishedTeam = ({ params }: Wish): number =>
  params[1] === TeamType.demon ? TeamType.demon : TeamType.god
const otherTeam = (teamType: number): number => TeamType.god + TeamType.demon - teamType
/** A robot plays the team that its player has not chosen. */
const teamAt = (seat: Seat): number => (seat.token ? wishedTeam(seat.wish) : otherTeam(wishedTeam(seat.wish)))

/** The team that is favoured when the match is made gets more, won or lost. */
function pointsAt(seat: Seat<Entry>, isWon: boolean) {
  const { winScore, loseScore, prizeScore } = rowFor(seat.note.activityID)
  const addType = favouredOn(dayOf(seat.note.made)) === teamAt(seat) ? teamAt(seat) : 0
  return { score: isWon ? winScore : loseScore, addType, addScore: addType && prizeScore }
}

/** A seat's points in the round, with this battle's. A robot is given some that fit its rival's. */
function totalAt(role: Role, seat: Seat<Entry>, gained: number): number {
  const person = roleAt(worldOf(role), seat)
  const total = totalOf(championOf(person ?? role, runOfMatch(seat.note)))
  if (!person) return gained + 10 * new Dice(seat.fighter.id).between(0, Math.ceil(total / 10))
  return seat.isSettled ? total : total + gained
}

export const mode = timedMode({
  fightType: FightType.godVsDemon,
  kind: KIND,
  hours: run => battleHours(rowFor(run.id)),
  fits: (one, other) => wishedTeam(one.wish) !== wishedTeam(other.wish) && amongEquals.fits(one, other),
  refusal(role, run) {
    if (!isChallenging(run)) return Refusal.closed
    if (!championOf(role, run)) return Refusal.locked
    return today(role, run).battles < rowFor(run.id).dailyBattleTimes ? undefined : Refusal.limit
  },
  fighter(role, _, wish) {
    const type = wishedTeam(wish)
    return withGem(teamFighter(role, wish.fightType, arrayOf(type), heroesOf(role, type)), gemOf(role, type))
  },
  fillIn({ fighter, wish }, role) {
    const team = otherTeam(wishedTeam(wish))
    const level = averageLevel(fighter.heroes)
    const heroes = sides[team - 1].heroes.map(id => lent(id, level))
    return withGem({ ...robotFor(fighter), heroes }, gemOf(role, team))
  },
  extra(seat) {
    const { score, addScore } = pointsAt(seat, true)
    return { godDemonData: mapOfOne({ teamType: teamAt(seat), score, addScore }) }
  },
  count(role, run, { own, isWon }) {
    const champion = championOf(role, run)!
    const { winPrize, losePrize, companionDropId } = rowFor(run.id)
    const { score, addScore } = pointsAt(own, isWon)
    holdPlace(role, { ...run, end: lateAfter(battlesEnd(run)) }, totalOf(champion))
    champion[teamAt(own) === TeamType.god ? 'godScore' : 'demonScore'] += score + addScore
    champion.battleTimes++
    today(role, run).battles++
    return isWon ? [...winPrize, ...roll(companionDropId)] : losePrize
  },
  balance(role, prize, { own, other, isWon }) {
    const sideOf = (seat: Seat<Entry>, hasWon: boolean) => {
      const points = pointsAt(seat, hasWon)
      return { ...points, totalScore: totalAt(role, seat, points.score + points.addScore) }
    }
    const [mine, theirs] = [{ ...sideOf(own, isWon), prize }, sideOf(other!, !isWon)]
    return {
      godDemon: mapOfOne(isWon ? { winner: mine, loser: theirs } : { winner: theirs, loser: mine }),
    }
  },
  tell: tellData,
})
