import { activityloginfund } from '@/modules/protocol/activityloginfund'
import { ActivityLoginFundPrizeTableData, ActivityLoginFundTableData } from '@/staticdata/activityRecharges'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, rowsIn, runsOf } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { paid, reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// A fund that pays for each day on which the role has come, also for those before its purchase.

const KIND = 'LOGIN_FUND'

const fund = keptForRun(
  'login fund',
  () => ({
    isBought: false,
    /** How often the role has come, and on which day of the round last. */
    days: 0,
    last: 0,
    taken: [] as number[],
  }),
  'by its kind',
)

function come(role: Role, run: Run): void {
  const mine = fund(role, run)
  if (mine.last === run.day) return
  mine.days++
  mine.last = run.day
}

const daysOf = (run: Run) => rowsIn(run, ActivityLoginFundPrizeTableData)

const reached = (role: Role, run: Run) => {
  const { isBought, days, taken } = fund(role, run)
  const goals = daysOf(run).map(({ dayIndex, prize }) => ({ need: dayIndex, prize }))
  return reachedBy(isBought ? days : 0, goals, taken)
}

function dataOf(role: Role, run: Run) {
  const { isBought, days, taken } = fund(role, run)
  return {
    activityID: run.id,
    isRecharge: isBought,
    loginDays: days,
    prize: mapOf(taken.map(day => [day, { isReceive: true }])),
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activityloginfund.Activity_LoginFund_GetData, dataOf(role, run))

onEvents(KIND, { began: come, reached })

const messages = answeringIn(KIND, activityloginfund, {
  __cs__p_activity_loginfund_getdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_loginfund_receiveprize: ({ dayID }, role, run) => ({
    dayID,
    ...paid(role, reached(role, run), dayID, () => tellData(role, run)),
  }),
})

export const feature: Feature = {
  messages,
  newDay(role) {
    for (const run of runsOf(role, KIND)) come(role, run)
  },
  ...selling({
    offers: () =>
      rowsOf(ActivityLoginFundTableData).map(row => ({ activityID: row.id, rechargeID: row.rechargeId })),
    isOnSale: (role, run) => !fund(role, run).isBought,
    bought(role, run) {
      fund(role, run).isBought = true
      tellData(role, run)
    },
  }),
}
