import { battleBonus, windowOf } from '@/modules/activity_duel_match/duelRules'
import { FightType } from '@/modules/battle/base/fightTypes'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { LEAST_POINTS, scoreOf } from '@/modules/game_hunting_match/huntRules'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { activity } from '@/modules/protocol/activity'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityDuelMatchRewardTableData, ActivityDuelMatchTableData } from '@/staticdata/activityMatches'
import { item } from '../../content/rows'
import { countOf, give, take } from '../bag'
import { roll } from '../drops'
import { onEvents } from '../events/course'
import { entrantsOf, mailRankPrize, runInZone } from '../events/entrants'
import { holdPlace, lateAfter, ofRound } from '../events/ranking'
import { answeringIn, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { partnerFor } from '../fighters'
import { isOpenFor, trophiesFor } from '../functions'
import { fightValueOf, matchHeroesOf } from '../heroes'
import { gemOfFighter } from '../legendGems'
import { lineUpOf, lineUps } from '../lineUps'
import { gemMapOf, giveGem, isOwnTeam, modeArray, noteTeam, teamFighter, teamToShow } from '../modeTeams'
import { paid, reachedBy } from '../prizes'
import { byPositions, raceResult } from '../races'
import type { Standing } from '../ranks'
import { type Role, tell, worldOf } from '../roles'
import { rowOf } from '../tables'
import { now } from '../time'
import { heroMapOf, timedMode } from '../timedModes'
import { int64Of, mapOf, mapOfOne } from '../wire'
import type { World } from '../world'

// Two partners race against a spirit that grows. Each battle costs a ticket, and its points add up.

const KIND = 'DUEL_MATCH'
const RANK_TYPE = Enum_RANKLIST_TYPE.RANKLIST_TYPE_ACTIVITY_DUEL_MATCH
const BEST_RESIDENT = 45_000
const GOLD_A_WAVE = 40

interface Duelist {
  heroes: number[]
  battleTimes: number
  totalScore: number
  claimed: number[]
}

const entrants = entrantsOf<Duelist>('duelists')

const duelistOf = (role: Role, run: Run): Duelist | undefined => entrants(role, run)[role.id]
const rowFor = (id: number) => rowOf(ActivityDuelMatchTableData, id)!
const arrayId = (): number => modeArray(FightType.duelMatch)
const battlesEnd = (run: Run): number => run.end - rowFor(run.id).balanceBeginTime
const isFighting = (run: Run): boolean => windowOf(rowFor(run.id), run.end, now()).state === 'battle'

const reached = (role: Role, run: Run) => {
  const { battleTimes = 0, claimed = [] } = duelistOf(role, run) ?? {}
  const rows = rowsIn(run, ActivityDuelMatchRewardTableData)
  const goals = rows.map(row => ({ need: row.battleTimes, prize: row.rewards }))
  return reachedBy(battleTimes, goals, claimed)
}

const powerOf = (role: Role, run: Run, { heroes, battleTimes }: Duelist): number =>
  fightValueOf(role, heroes, arrayId()) + battleBonus(rowFor(run.id), battleTimes)

function dataOf(role: Role, run: Run) {
  const { heroes = [], claimed = [], battleTimes, totalScore } = duelistOf(role, run) ?? {}
  const shown = teamToShow(role, arrayId(), heroes, rowFor(run.id).banHeros)
  const duleMatchData = {
    isEnter: heroes.length > 0,
    battleTimes,
    totalScore,
    reward: mapOf(claimed.map(need => [need, { received: true }])),
    heroMap: heroMapOf(matchHeroesOf(role, shown, arrayId())),
    gemMap: gemMapOf(role, arrayId()),
  }
  return { context: { activityID: run.id }, duleMatchData }
}

function tellData(role: Role, run: Run) {
  tell(role, activity.Activity_DuelMatch_SyncData, dataOf(role, run))
  return { context: { activityID: run.id } }
}

const scoresIn = (world: World, run: Run): Standing[] =>
  ofRound(world, run, role => duelistOf(role, run)?.totalScore ?? 0, BEST_RESIDENT, {
    during: { begin: run.begin, end: battlesEnd(run) },
    unit: LEAST_POINTS,
    trophies: trophiesFor(FunctionId.duelMatch),
  })

/** Residents have entered nothing, and stand there with their usual line-up. */
function teamOf(role: Role, run: Run): Pick<Standing, 'teams' | 'power'> {
  const duelist = duelistOf(role, run)
  const array = duelist ? arrayId() : lineUps(role).chosen
  const heroes = duelist?.heroes ?? lineUpOf(role, array)
  return {
    teams: [{ heroes: matchHeroesOf(role, heroes, array), gem: gemOfFighter(role, array) }],
    power: duelist ? powerOf(role, run, duelist) : fightValueOf(role, heroes, array),
  }
}

onEvents(KIND, {
  reached,
  ended(role, run) {
    if (duelistOf(role, run)) mailRankPrize(role, RANK_TYPE, scoresIn(worldOf(role), run))
  },
})

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_duelmatch_syncdata: (_, role, run) => dataOf(role, run),

  /** The first team joins the round. */
  __cs__p_activity_duelmatch_uphero({ heroMap }, role, run) {
    const { banHeros, initItems } = rowFor(run.id)
    const heroes = heroMap.values.map(({ heroID }) => heroID)
    const duelist = duelistOf(role, run)
    if (!isOpenFor(role, FunctionId.duelMatch)) return refused(Refusal.locked)
    if (!isFighting(run)) return refused(Refusal.closed)
    if (!isOwnTeam(role, heroes, TEAM_SIZE) || heroes.some(id => banHeros.includes(id)))
      return refused(Refusal.invalid)
    entrants(role, run)[role.id] = { battleTimes: 0, totalScore: 0, claimed: [], ...duelist, heroes }
    noteTeam(role, arrayId(), heroes)
    if (!duelist) give(role, initItems)
    return tellData(role, run)
  },

  __cs__p_activity_duelmatch_upgem: ({ gemMap }, role, run) =>
    giveGem(role, arrayId(), gemMap.getObj(0) ?? 0) ? tellData(role, run) : refused(Refusal.invalid),

  __cs__p_activity_duelmatch_receive_reward: ({ battleTimes }, role, run) =>
    paid(role, reached(role, run), battleTimes, () => tellData(role, run)),
})

export const feature: Feature = {
  messages,
  standings(world, { rankType, activityID }) {
    const run = rankType === RANK_TYPE ? runInZone(world, KIND, activityID) : undefined
    return run && scoresIn(world, run).map(each => ({ ...each, details: () => teamOf(each.roles[0], run) }))
  },
}

export const mode = timedMode({
  fightType: FightType.duelMatch,
  kind: KIND,
  hasRooms: true,
  ...byPositions,
  refusal(role, run) {
    if (!isFighting(run)) return Refusal.closed
    if (!duelistOf(role, run)) return Refusal.locked
    const canPay = rowFor(run.id).cost.every(({ dropID, dropNum }) => countOf(role, dropID) >= dropNum)
    return canPay ? undefined : Refusal.lacking
  },
  fighter(role, run) {
    const duelist = duelistOf(role, run)!
    const team = matchHeroesOf(role, duelist.heroes, arrayId())
    return { ...teamFighter(role, FightType.duelMatch, arrayId(), team), power: powerOf(role, run, duelist) }
  },
  fillIn: own => ({ ...partnerFor(own), power: own.fighter.power }),
  charge(role, run) {
    const { cost } = rowFor(run.id)
    return take(role, cost) ? cost : []
  },
  extra: ({ fighter, note }) => ({
    duelMatchData: mapOfOne({
      evilId: rowFor(note.activityID).evilId,
      fightPower: int64Of(fighter.power ?? 0),
    }),
  }),
  count(role, run, verdict) {
    const duelist = duelistOf(role, run)!
    const points = scoreOf(raceResult(role, verdict).counts)
    holdPlace(role, { ...run, end: lateAfter(battlesEnd(run)) }, duelist.totalScore)
    duelist.battleTimes++
    duelist.totalScore += points
    return points
      ? [item(ItemId.gold, GOLD_A_WAVE * verdict.wave), ...roll(rowFor(run.id).companionDropId)]
      : []
  },
  balance: (role, prize, verdict) => ({
    huntingMatch: mapOfOne({ ...raceResult(role, verdict), prize }),
  }),
  tell: tellData,
})
