import { ONE_YUAN_OFFER } from '@/modules/activity_first_charge/offers'
import { everydayprizedata } from '@/modules/protocol/everydayprizedata'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityDayPrizeTableData } from '@/staticdata/activityStages'
import { DAY_SECONDS } from '@/utils/localDay'
import { allActivities } from '../../content/allEvents'
import { settings } from '../../content/settings'
import { give } from '../bag'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { dayOf, now } from '../time'

// One purchase opens a prize a day. A day that is missed costs nothing: the same prize waits.

const charge = keptForRun('first charge', () => ({ isOpen: false, taken: 0, takenOn: 0 }), 'it lasts')

function dataOf(role: Role, run: Run) {
  const { isOpen, taken, takenOn } = charge(role, run)
  const dayPrizeNum = Number(takenOn === dayOf() || !prizeOf(run, taken + 1))
  return { activityID: run.id, isOpen, dayPrizeNum, takenDays: taken }
}

const prizeOf = (run: Run, day: number) =>
  rowsIn(run, ActivityDayPrizeTableData).find(row => row.day === day)?.prize

const messages = answeringIn('DAYPRIZE', everydayprizedata, {
  __cs__p_activity_getdayprizedata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receivedayprize(_, role, run) {
    const state = charge(role, run)
    if (!state.isOpen) return refused(Refusal.locked)
    if (dataOf(role, run).dayPrizeNum) return refused(Refusal.taken)
    state.takenOn = dayOf()
    give(role, prizeOf(run, ++state.taken)!)
    tell(role, everydayprizedata.Activity_GetDayPrizeData, dataOf(role, run))
    return {}
  },
})

const sale = selling({
  offers: () =>
    allActivities.flatMap(({ id, kind, param2 = 0 }) =>
      kind === 'DAYPRIZE' ? { activityID: id, rechargeID: param2 } : [],
    ),
  isOnSale: (role, run) => !charge(role, run).isOpen,
  bought(role, run) {
    charge(role, run).isOpen = true
    tell(role, everydayprizedata.Activity_GetDayPrizeData, dataOf(role, run))
  },
})

const isOneYuanOver = ({ created }: Role): boolean =>
  now() > created + settings.first_rmb_charge_time_limit_open_day.value * DAY_SECONDS

export const feature: Feature = {
  messages,
  deed: sale.deed,
  refusesRecharge: (role, row, ...order) =>
    row.id === ONE_YUAN_OFFER ? isOneYuanOver(role) : sale.refusesRecharge(role, row, ...order),
}
