import { firstDayFor, SignKind } from '@/modules/activity_month_sign/signKinds'
import { activitymonthsignin } from '@/modules/protocol/activitymonthsignin'
import { Refusal } from '@/modules/protocol/Refusal'
import { MonthSignPrizeTableData, MonthSignSumPrizeTableData, MonthSignTableData } from '@/staticdata/funds'
import { answering } from '../answering'
import { give, take } from '../bag'
import { did } from '../deeds'
import { roll, summed } from '../drops'
import { refused } from '../events/runs'
import type { Feature } from '../features'
import { keptFor } from '../kept'
import { mailLeft, paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { now } from '../time'
import { mapOf, numberMapOf } from '../wire'

// A prize for each day of the month, and more for so many days. Missed days are made up for a rising price.
// The prizes for so many days that are left at the month's end come by mail.

function today() {
  const date = new Date(now() * 1000)
  const months = 12 * date.getFullYear() + date.getMonth()
  const turns = rowsOf(MonthSignTableData)
  return { months, month: date.getMonth() + 1, day: date.getDate(), turn: turns[months % turns.length] }
}

const newMonth = () => ({ days: {} as Record<number, number>, repairCount: 0, sums: [] as number[] })

/** For so many days. */
const sumPrizes = (_: Role, { days, sums }: ReturnType<typeof newMonth>, months: number) => ({
  prizes: rowsOf(MonthSignSumPrizeTableData)
    .filter(({ month, sum }) => month === (months % 12) + 1 && sum <= Object.keys(days).length)
    .map(({ sum, prize }) => ({ key: sum, prize })),
  taken: sums,
})

const signed = keptFor(
  'month sign-in',
  () => today().months,
  newMonth,
  mailLeft('entrance_monthSignIn', sumPrizes),
)

function dataOf(role: Role) {
  const { days, repairCount, sums } = signed(role)
  const { month, turn } = today()
  return {
    month,
    turn: turn.id,
    repairCount,
    signDays: numberMapOf(days),
    sumPrize: mapOf(sums.map(sum => [sum, true])),
  }
}

function unsigned(role: Role): MonthSignPrizeTableData[] {
  const first = firstDayFor(new Date(role.created * 1000), new Date(now() * 1000))
  return rowsOf(MonthSignPrizeTableData).filter(
    ({ turn, day }) => turn === today().turn.id && day >= first && !signed(role).days[day],
  )
}

function sign(role: Role, days: readonly MonthSignPrizeTableData[], kind: number) {
  const rewards = summed(days.flatMap(({ prize, extDrop }) => [...prize, ...(extDrop ? roll(extDrop) : [])]))
  for (const { day } of days) signed(role).days[day] = kind
  give(role, rewards)
  tell(role, activitymonthsignin.Role_MonthSignSync, dataOf(role))
  return rewards
}

const messages = answering(activitymonthsignin, {
  __cs__p_role_monthsignsync: (_, { role }) => dataOf(role),
  __cs__p_role_monthsignsign({ day }, { role }) {
    if (day !== today().day) return refused(Refusal.closed)
    const days = unsigned(role).filter(row => row.day === day)
    if (!days.length) return refused(Refusal.taken)
    did(role, 'signedIn')
    return { day, rewards: sign(role, days, SignKind.onTheDay) }
  },
  __cs__p_role_monthsignrepair({ day }, { role }) {
    const state = signed(role)
    const { repairCost, maxRepairTimes } = today().turn
    const days = unsigned(role).filter(
      row => row.allowRepair && row.day < today().day && (!day || row.day === day),
    )
    if (!days.length) return refused(Refusal.taken)
    if (maxRepairTimes && state.repairCount + days.length > maxRepairTimes) return refused(Refusal.limit)
    const cost = days.map((_, at) => repairCost[state.repairCount + at] ?? repairCost.at(-1))
    if (!take(role, summed(cost))) return refused(Refusal.lacking)
    state.repairCount += days.length
    return { day, rewards: sign(role, days, SignKind.repaired) }
  },
  __cs__p_role_monthsigngetsumprize: ({ sum }, { role }) => ({
    sum,
    ...paid(role, sumPrizes(role, signed(role), today().months), sum, () =>
      tell(role, activitymonthsignin.Role_MonthSignSync, dataOf(role)),
    ),
  }),
})

export const feature: Feature = { messages, newDay: role => void signed(role) }
