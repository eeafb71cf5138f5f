import { activityloginfund } from '@/modules/protocol/activityloginfund'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityLoginFundPrizeTableData, ActivityLoginFundTableData } from '@/staticdata/activityRecharges'
import { give } from '../bag'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, runsOf } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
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

const daysOf = ({ id }: Run) =>
  rowsOf(ActivityLoginFundPrizeTableData).filter(({ activityId }) => activityId === id)

const isReached = (role: Role, run: Run, day: number): boolean => day <= fund(role, run).days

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

onEvents(KIND, {
  began: come,
  ended(role, run) {
    const { isBought, taken } = fund(role, run)
    const left = daysOf(run).filter(
      ({ dayIndex }) => isReached(role, run, dayIndex) && !taken.includes(dayIndex),
    )
    return isBought ? left.flatMap(({ prize }) => prize) : []
  },
})

export const feature: Feature = {
  messages: answeringIn(KIND, activityloginfund, {
    __cs__p_activity_loginfund_getdata: (_, role, run) => dataOf(role, run),
    __cs__p_activity_loginfund_receiveprize({ dayID }, role, run) {
      const { isBought, taken } = fund(role, run)
      const day = daysOf(run).find(({ dayIndex }) => dayIndex === dayID)
      if (!isBought) return refused(Refusal.locked)
      if (!day || !isReached(role, run, dayID)) return refused(Refusal.notReached)
      if (taken.includes(dayID)) return refused(Refusal.taken)
      taken.push(dayID)
      give(role, day.prize)
      tellData(role, run)
      return { dayID, rewards: day.prize }
    },
  }),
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
