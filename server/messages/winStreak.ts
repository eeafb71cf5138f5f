import { FightType } from '@/modules/battle/base/fightTypes'
import { LIVES } from '@/modules/playassemble/lives'
import { Refusal } from '@/modules/protocol/Refusal'
import { totalwinawardactivity as streak } from '@/modules/protocol/totalwinawardactivity'
import { ActivityTotalWinPrizeTableData, ActivityTotalWinTableData } from '@/staticdata/activityMatches'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { paid, reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { amongEquals } from '../versus'
import { arenaMode, newRun, revive } from '../winRuns'
import { mapOf } from '../wire'

const KIND = 'TOTAL_WIN'

const runOf = keptForRun(
  'win streak',
  () => ({ ...newRun(), claimed: [] as number[], isJoin: false }),
  'by its kind',
)

const goalsOf = (run: Run) =>
  rowsIn(run, ActivityTotalWinPrizeTableData).map(row => ({ need: row.winNum, prize: row.prize }))

const reached = (role: Role, run: Run) => {
  const { winNum, claimed } = runOf(role, run)
  return reachedBy(winNum, goalsOf(run), claimed)
}

function dataOf(role: Role, run: Run) {
  const { claimed, ...record } = runOf(role, run)
  return { activityid: run.id, ...record, prize: mapOf(claimed.map(wins => [wins, 1])) }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, streak.Activity_SyncTotalWinData, dataOf(role, run))

onEvents(KIND, { reached })

const messages = answeringIn(KIND, streak, {
  __cs__p_activity_synctotalwindata: (_, role, run) => dataOf(role, run),

  __cs__p_activity_jointotalwin(_, role, run) {
    runOf(role, run).isJoin = true
    tellData(role, run)
    return {}
  },

  __cs__p_activity_receivetotalwinprize: ({ winNum }, role, run) =>
    paid(role, reached(role, run), winNum, () => tellData(role, run)),

  __cs__p_activity_resettotalwinfailnum({ type }, role, run) {
    const { firstCost, secondCost, failCost } = rowsIn(run, ActivityTotalWinTableData)[0]
    const code = revive(role, runOf(role, run), LIVES, type, [firstCost, secondCost, failCost])
    tellData(role, run)
    return refused(code)
  },
})

export const feature: Feature = { messages }

export const mode = arenaMode({
  fightType: FightType.winStreak,
  kind: KIND,
  ...amongEquals,
  runOf,
  tell: tellData,
  refusal(role, run) {
    const { isJoin, winNum, failNum } = runOf(role, run)
    if (!isJoin) return Refusal.locked
    return failNum >= LIVES || winNum >= goalsOf(run).at(-1)!.need ? Refusal.limit : undefined
  },
})
