import { activityeverydaygoodgiftmsg as goodGifts } from '@/modules/protocol/activityeverydaygoodgiftmsg'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityDayRechargeTableData } from '@/staticdata/activityRecharges'
import { buy } from '../bag'
import { onEvents } from '../events/course'
import { countingPurchases } from '../events/purchases'
import { answeringIn, keptForRun, type Run, refused, rowsIn, running } from '../events/runs'
import { soldAs } from '../events/selling'
import type { Feature } from '../features'
import { marked, paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// A gift for each day, and a final prize for `param1` of them. The till delivers those that cost money.

type Gift = ActivityDayRechargeTableData

const taken = keptForRun('good gifts', () => ({ days: [] as number[], hasFinal: false }), 'by its kind')

function dataOf(role: Role, run: Run) {
  const { days, hasFinal } = taken(role, run)
  const dayRecharge = mapOf(days.map(day => [day, 1]))
  return {
    activityID: run.id,
    data: { dayRecharge, dayRechargeNum: days.length, isReceiveFinishPrize: hasFinal },
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, goodGifts.Activity_GetDayRechargeData, dataOf(role, run))

const isOpen = ({ day }: Run, { dayID, limitDay }: Gift): boolean =>
  day >= dayID && limitDay.some(({ beginDay, endDay }) => beginDay <= day && day <= endDay)

const isTaken = (role: Role, run: Run, { dayID }: Gift): boolean => taken(role, run).days.includes(dayID)

function count(role: Role, run: Run, { dayID }: Gift): void {
  taken(role, run).days.push(dayID)
  tellData(role, run)
}

const finalPrize = (role: Role, run: Run) => {
  const isEarned = taken(role, run).days.length >= run.row.param1
  return {
    prizes: isEarned ? [{ key: 1, prize: run.row.finishPrize }] : [],
    taken: marked(taken(role, run), 'hasFinal'),
  }
}

onEvents('DAYRECHARGE', { reached: finalPrize })

const messages = answeringIn('DAYRECHARGE', goodGifts, {
  __cs__p_activity_getdayrechargedata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receivedayrechargeprize({ dayID }, role, run) {
    const gift = rowsIn(run, ActivityDayRechargeTableData).find(row => row.dayID === dayID)
    if (!gift || gift.rechargeID) return refused(Refusal.invalid)
    if (!isOpen(run, gift)) return refused(Refusal.closed)
    if (isTaken(role, run, gift)) return refused(Refusal.taken)
    if (!buy(role, gift.cost, gift.prize)) return refused(Refusal.lacking)
    count(role, run, gift)
    return { dayID, rewards: gift.prize }
  },
  __cs__p_activity_receivefinishprize: (_, role, run) =>
    paid(role, finalPrize(role, run), 1, () => tellData(role, run)),
})

export const feature: Feature = {
  messages,
  deed: countingPurchases('DAYRECHARGE', finalPrize, (role, run, { recharge }) => {
    const gift = soldAs(rowsOf(ActivityDayRechargeTableData), recharge)
    if (gift?.activityID === run.id && !isTaken(role, run, gift)) count(role, run, gift)
  }),
  refusesRecharge(role, { id }, wanted) {
    const gift = soldAs(rowsOf(ActivityDayRechargeTableData), id)
    const run = gift && running(role, gift.activityID)
    return !!gift && (wanted > 1 || !run || !isOpen(run, gift) || isTaken(role, run, gift))
  },
}
