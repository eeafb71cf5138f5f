import { FightType } from '@/modules/battle/base/fightTypes'
import { featuredRelicLevel } from '@/modules/game_limit_challenge/lentRelics'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityLimitChallengeHeroTableData,
  ActivityLimitChallengePrizeTableData,
  ActivityLimitChallengeTableData,
} from '@/staticdata/activityMatches'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { averageLevel, robotFor } from '../fighters'
import { matchHeroesOf } from '../heroes'
import { gemMapOf, giveGem, isOwnTeam, modeArray, noteTeam, teamFighter, teamToShow } from '../modeTeams'
import { paid, reachedBy } from '../prizes'
import { totalOf, withRelics } from '../relics'
import { type Role, tell } from '../roles'
import { rowOf } from '../tables'
import { heroMapOf, lent, ownOrLent } from '../timedModes'
import { amongEquals } from '../versus'
import { arenaMode, newRun, revive } from '../winRuns'
import { mapOf } from '../wire'

// Four heroes of the player's own fight beside the featured one.

const KIND = 'LIMITCHALLENGE'
const arrayId = (): number => modeArray(FightType.limitChallenge)

/** `heroes` is without the featured one. */
const runOf = keptForRun(
  'limit challenge',
  () => ({ ...newRun(), claimed: [] as number[], heroes: [] as number[] }),
  'by its kind',
)

const configOf = ({ id }: Run) => rowOf(ActivityLimitChallengeTableData, id)!
const featuredRow = (run: Run) => rowOf(ActivityLimitChallengeHeroTableData, configOf(run).heroIndex[0])!
const featuredOf = (run: Run): number => featuredRow(run).heroID

const reached = (role: Role, run: Run) => {
  const { winNum, claimed } = runOf(role, run)
  const rows = rowsIn(run, ActivityLimitChallengePrizeTableData)
  const goals = rows.map(row => ({ need: row.winNum, prize: row.winPrize }))
  return reachedBy(winNum, goals, claimed)
}

const teamOf = (role: Role, run: Run, heroes: readonly number[]) => [
  ownOrLent(role, featuredOf(run), arrayId()),
  ...matchHeroesOf(role, heroes, arrayId()),
]

function dataOf(role: Role, run: Run) {
  const { claimed, heroes, ...record } = runOf(role, run)
  return {
    activityID: run.id,
    ...record,
    isJoin: heroes.length > 0,
    heroMap: heroMapOf(teamOf(role, run, teamToShow(role, arrayId(), heroes, [featuredOf(run)]))),
    gemMap: gemMapOf(role, arrayId()),
    prize: mapOf(claimed.map(wins => [wins, { isReceive: true }])),
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_SyncLimitChallengeData, dataOf(role, run))

onEvents(KIND, { reached })

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_synclimitchallengedata: (_, role, run) => dataOf(role, run),

  __cs__p_activity_joinlimitchallenge({ heroMap, gemID }, role, run) {
    const heroes = heroMap.values.filter(id => id !== featuredOf(run))
    if (!isOwnTeam(role, heroes, 4) || !giveGem(role, arrayId(), gemID)) return refused(Refusal.invalid)
    runOf(role, run).heroes = heroes
    noteTeam(role, arrayId(), heroes)
    tellData(role, run)
    return {}
  },

  __cs__p_activity_receivelimitchallengeprize: ({ winNum }, role, run) =>
    paid(role, reached(role, run), winNum, () => tellData(role, run)),

  __cs__p_activity_resetlimitchallengefailnum({ type }, role, run) {
    const { limitFailNum, failFirstCost, failSecondCost, failCost } = configOf(run)
    const code = revive(role, runOf(role, run), limitFailNum, type, [failFirstCost, failSecondCost, failCost])
    tellData(role, run)
    return refused(code)
  },
})

export const feature: Feature = { messages }

export const mode = arenaMode({
  fightType: FightType.limitChallenge,
  kind: KIND,
  ...amongEquals,
  runOf,
  tell: tellData,
  refusal(role, run) {
    const { heroes, winNum, failNum } = runOf(role, run)
    const { limitFailNum, limitWinNum } = configOf(run)
    if (!heroes.length) return Refusal.locked
    return failNum >= limitFailNum || winNum >= limitWinNum ? Refusal.limit : undefined
  },
  fighter(role, run) {
    const row = featuredRow(run)
    const team = teamOf(role, run, runOf(role, run).heroes)
    const fighter = teamFighter(role, FightType.limitChallenge, arrayId(), team)
    return withRelics(role, fighter, row.heroID, featuredRelicLevel(totalOf(role, row.heroID), row))
  },
  fillIn({ fighter }) {
    // The featured hero is as strong on both sides, and doesn't make the others stronger.
    const [{ id, level }, ...others] = fighter.heroes
    const robot = robotFor(fighter, averageLevel(others))
    return { ...robot, heroes: [lent(id, level), ...robot.heroes.filter(hero => hero.id !== id).slice(0, 4)] }
  },
})
