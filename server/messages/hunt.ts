import { FightType } from '@/modules/battle/base/fightTypes'
import { LEAST_POINTS, Renewal, scoreOf } from '@/modules/game_hunting_match/huntRules'
import { activity } from '@/modules/protocol/activity'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityHuntingMatchPrizeTableData,
  ActivityHuntingMatchTableData,
} from '@/staticdata/activityMatches'
import { allActivities } from '../../content/allEvents'
import { take } from '../bag'
import { roundOf } from '../events/calendar'
import { onEvents } from '../events/course'
import { addScore, ofRound, scoreIn } from '../events/ranking'
import { answeringIn, keptForRun, type Run, refused, rowsIn, runOf } from '../events/runs'
import type { Feature } from '../features'
import { matchHeroesOf } from '../heroes'
import { roleAt } from '../matches/Match'
import { gemMapOf, giveGem, isOwnTeam, modeArray, noteTeam, teamFighter, teamToShow } from '../modeTeams'
import { paid, reachedBy } from '../prizes'
import { byPositions, raceResult } from '../races'
import { pairOfResidents, ranking, type Standing } from '../ranks'
import { isResident, type Role, tell, worldOf } from '../roles'
import { heroMapOf, timedMode } from '../timedModes'
import { mapOf, mapOfOne } from '../wire'
import type { World } from '../world'

// Two partners hunt for points. A player's best battle is their score, and ranks them with its partner.

const KIND = 'HUNTINGMATCH'
const RANK_TYPE = Enum_RANKLIST_TYPE.RANKLIST_TYPE_HUNTINGMATCH
const BEST_RESIDENT = 6500

const arrayId = (): number => modeArray(FightType.huntingRace)

const huntOf = keptForRun(
  'hunt',
  () => ({ heroes: [] as number[], claimed: [] as number[], partner: '' }),
  'by its kind',
)
const today = keptForRun(
  'hunt day',
  () => ({ played: 0, itemResetNum: 0, adResetNum: 0 }),
  'nothing',
  run => run.day,
)

const rowFor = (run: Run) => rowsIn(run, ActivityHuntingMatchTableData)[0]

const reached = (role: Role, run: Run) => {
  const rows = rowsIn(run, ActivityHuntingMatchPrizeTableData)
  const goals = rows.map(row => ({ need: row.maxScore, prize: row.prize, drop: row.companionDrop }))
  return reachedBy(scoreIn(role, run), goals, huntOf(role, run).claimed)
}

const teamOf = (role: Role, heroes: readonly number[]) => matchHeroesOf(role, heroes, arrayId())

function matchesLeft(role: Role, run: Run): number {
  const { played, itemResetNum, adResetNum } = today(role, run)
  return rowFor(run).matchNum + itemResetNum + adResetNum - played
}

function dataOf(role: Role, run: Run) {
  const { heroes, claimed } = huntOf(role, run)
  const { banHeroID } = rowFor(run)
  const { itemResetNum, adResetNum } = today(role, run)
  const places = ranking(worldOf(role), { rankType: RANK_TYPE, activityID: run.id }, role)
  const _data = {
    heroMap: heroMapOf(teamOf(role, teamToShow(role, arrayId(), heroes, banHeroID))),
    gemMap: gemMapOf(role, arrayId()),
    disableHero: [...banHeroID],
    score: scoreIn(role, run),
    rank: places.findIndex(({ roles }) => roles.includes(role)) + 1,
    isJoin: heroes.length > 0,
    isFull: heroes.length > 0,
    matchNum: matchesLeft(role, run),
    itemResetNum,
    adResetNum,
    prize: mapOf(claimed.map(score => [score, { isReceive: true }])),
  }
  return { activityID: run.id, _data }
}

function tellData(role: Role, run: Run): object {
  tell(role, activity.Activity_SyncHuntingMatchData, dataOf(role, run))
  return {}
}

/** Residents hunt in pairs. Two players whose best battle is the same one share a place. */
function pairsIn(world: World, run: Run): Standing[] {
  const singles = ofRound(world, run, role => scoreIn(role, run), BEST_RESIDENT, { unit: LEAST_POINTS })
  return singles.flatMap(({ roles: [role], score }) => {
    if (isResident(role)) {
      const pair = pairOfResidents(singles, role)
      return pair.length ? { roles: pair, score } : []
    }
    const partner = score ? world.find(huntOf(role, run).partner) : undefined
    const isShared = partner && huntOf(partner, run).partner === role.id && scoreIn(partner, run) === score
    return isShared && partner.id < role.id ? [] : { roles: partner ? [role, partner] : [role], score }
  })
}

onEvents(KIND, { reached })

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_synchuntingmatchdata: (_, role, run) => dataOf(role, run),

  __cs__p_activity_uphuntingmatchhero({ heroMap: { values: heroes } }, role, run) {
    const { heroNum, banHeroID } = rowFor(run)
    if (!isOwnTeam(role, heroes, heroNum) || heroes.some(id => banHeroID.includes(id)))
      return refused(Refusal.invalid)
    huntOf(role, run).heroes = [...heroes]
    noteTeam(role, arrayId(), heroes)
    return tellData(role, run)
  },

  __cs__p_activity_uphuntingmatchgem: ({ gemMap }, role, run) =>
    giveGem(role, arrayId(), gemMap.getObj(0) ?? 0) ? tellData(role, run) : refused(Refusal.invalid),

  __cs__p_activity_uphuntingmatchrenew({ type }, role, run) {
    const { itemNum, adNum, itemCost } = rowFor(run)
    const day = today(role, run)
    const isPaid = type !== Renewal.advert
    if (matchesLeft(role, run) > 0) return refused(Refusal.notAllowed)
    if (isPaid ? day.itemResetNum >= itemNum : day.adResetNum >= adNum) return refused(Refusal.limit)
    if (isPaid && !take(role, itemCost)) return refused(Refusal.lacking)
    day[isPaid ? 'itemResetNum' : 'adResetNum']++
    return tellData(role, run)
  },

  __cs__p_activity_receivehuntingmatchprize: ({ prizeID }, role, run) =>
    paid(role, reached(role, run), prizeID, () => tellData(role, run)),
})

export const feature: Feature = {
  messages,
  standings(world, { rankType, activityID }) {
    const hunt = allActivities.find(({ id, kind }) => kind === KIND && id === (activityID || id))
    const round = rankType === RANK_TYPE && hunt && roundOf(world.residents[0], hunt.event)
    return round ? pairsIn(world, runOf(hunt.id, round)) : undefined
  },
}

export const mode = timedMode({
  fightType: FightType.huntingRace,
  kind: KIND,
  hasRooms: true,
  end: { byLives: true },
  refusal: (role, run) =>
    !huntOf(role, run).heroes.length
      ? Refusal.locked
      : matchesLeft(role, run) > 0
        ? undefined
        : Refusal.limit,
  ...byPositions,
  fighter: (role, run) =>
    teamFighter(role, FightType.huntingRace, arrayId(), teamOf(role, huntOf(role, run).heroes)),
  count(role, run, verdict) {
    const gain = scoreOf(raceResult(role, verdict).counts) - scoreIn(role, run)
    today(role, run).played++
    if (gain > 0) {
      addScore(role, run, gain)
      huntOf(role, run).partner = roleAt(worldOf(role), verdict.other!)?.id ?? ''
    }
    return []
  },
  balance: (role, prize, verdict) => ({
    huntingMatch: mapOfOne({ ...raceResult(role, verdict), prize }),
  }),
  tell: tellData,
})
