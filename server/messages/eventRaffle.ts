import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityLuckRafflePoolTableData,
  ActivityLuckRaffleTableData,
  ActivityLuckRaffleTotalNumTableData,
} from '@/staticdata/activityDraws'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { paid, reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'
import { mapOf } from '../wire'

// A few free draws a day, with a pause between them. Those that were missed on earlier days can be bought.

const MAKE_UP = 1

const progress = keptForRun(
  'raffle',
  () => ({ total: 0, taken: [] as number[], pausedUntil: 0 }),
  'by its kind',
)
const today = keptForRun(
  'free raffles',
  () => ({ free: 0 }),
  'nothing',
  run => run.day,
)

const rulesOf = ({ id }: Run) => rowOf(ActivityLuckRaffleTableData, id)!

const stepsOf = (run: Run) =>
  rowsIn(run, ActivityLuckRaffleTotalNumTableData).map(({ totalNum, prize }) => ({ need: totalNum, prize }))

function dataOf(role: Role, run: Run) {
  const { total, taken, pausedUntil } = progress(role, run)
  const { free } = today(role, run)
  return {
    activityID: run.id,
    totalNum: total,
    dayNum: free,
    replenishNum: (run.day - 1) * rulesOf(run).dayNum - (total - free),
    cdTime: Math.max(0, pausedUntil - now()),
    totalNumInfo: mapOf(taken.map(need => [need, { bIsReceive: true }])),
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_LuckRaffle_GetData, dataOf(role, run))

/** Gives the refusal, if there is one. */
function pay(role: Role, run: Run, type: number): number | undefined {
  const rules = rulesOf(run)
  const { dayNum, replenishNum, cdTime } = dataOf(role, run)
  if (type === MAKE_UP) {
    if (replenishNum < 1) return Refusal.limit
    return take(role, rules.replenishCost) ? undefined : Refusal.lacking
  }
  if (dayNum >= rules.dayNum) return Refusal.limit
  if (cdTime) return Refusal.notReached
  today(role, run).free++
  progress(role, run).pausedUntil = now() + rules.cdTime
  return undefined
}

const reached = (role: Role, run: Run) => {
  const { total, taken } = progress(role, run)
  return reachedBy(total, stepsOf(run), taken)
}

onEvents('LUCKRAFFLE', { reached })

const messages = answeringIn('LUCKRAFFLE', activity, {
  __cs__p_activity_luckraffle_getdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_luckraffle_luckraffle({ type }, role, run) {
    const refusal = pay(role, run, type)
    if (refusal) return refused(refusal)
    const pool = rulesOf(run).luckRafflePoolID
    const { prizeID, prize } = dice.byWeight(
      rowsOf(ActivityLuckRafflePoolTableData).filter(row => row.luckRafflePoolID === pool),
    )
    progress(role, run).total++
    give(role, prize)
    did(role, 'drew', { pool: run.id })
    tellData(role, run)
    return { prizeID }
  },
  __cs__p_activity_luckraffle_receivetotalnumprize: ({ num }, role, run) =>
    paid(role, reached(role, run), num, () => tellData(role, run)),
})

export const feature: Feature = { messages }
