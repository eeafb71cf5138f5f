/*
 * Adds up what a role pays and opens goals as the total reaches them. One kept record holds the
 * total and the claimed goals; purchases and the start of a round raise the total, and claims are
 * checked against both. The client names a prize by its id, while the record goes by the amount
 * needed, so the code translates between the two.
 */
import { rechargerebatemsg } from '@/modules/protocol/rechargerebatemsg'
import { ActivityTotalRechargeTableData } from '@/staticdata/activityRecharges'
import { onEvents } from '../events/course'
import { countingPurchases } from '../events/purchases'
import { answeringIn, keptForRun, type Run, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { paid, reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { paidBefore } from '../till'
import { dayOf, startOf } from '../time'
import { mapOf } from '../wire'

// Prizes for what a role spends. A daily rebate begins each day anew; what was left of the day before comes by mail.

const KIND = 'TOTALRECHARGE'

/**
 * The last function picks the record: a daily event gets a new total and claim list with each day
 * number, any other stays at 0 for the whole round.
 */
const spent = keptForRun(
  'event recharge rebate',
  () => ({ total: 0, taken: [] as number[] }),
  'by its kind',
  ({ declared, day }) => (declared.daily ? day : 0),
)

const goalsOf = (run: Run) =>
  rowsIn(run, ActivityTotalRechargeTableData).map(({ id, rechargeNum, prize }) => ({
    id,
    need: rechargeNum,
    prize,
  }))

const reached = (role: Role, run: Run) => {
  const { total, taken } = spent(role, run)
  return reachedBy(total, goalsOf(run), taken)
}

function dataOf(role: Role, run: Run) {
  const { total, taken } = spent(role, run)
  // `taken` holds amounts, not ids: a goal with id 7 and need 500 is kept as 500 and told as 7.
  const claimed = goalsOf(run).filter(({ need }) => taken.includes(need))
  return {
    activityID: run.id,
    rechargeNum: total,
    prize: mapOf(claimed.map(({ id }) => [id, { isReceive: true }])),
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, rechargerebatemsg.Activity_GetTotalRechargeData, dataOf(role, run))

onEvents(KIND, {
  reached,
  began(role, run) {
    // The later of the two starts is used, so that a daily total takes in nothing paid on earlier
    // days.
    const begin = run.declared.daily ? Math.max(run.begin, startOf(dayOf())) : run.begin
    spent(role, run).total += paidBefore(role, begin)
  },
})

const messages = answeringIn(KIND, rechargerebatemsg, {
  __cs__p_activity_gettotalrechargedata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receivetotalrechargeprize({ prizeID }, role, run) {
    const need = goalsOf(run).find(({ id }) => id === prizeID)?.need ?? 0
    return { prizeID, ...paid(role, reached(role, run), need, () => tellData(role, run)) }
  },
})

export const feature: Feature = {
  messages,
  deed: countingPurchases(KIND, reached, (role, run, { count }) => {
    spent(role, run).total += count
    tellData(role, run)
  }),
}
