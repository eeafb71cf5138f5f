import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityTotalDayRechargeTableData } from '@/staticdata/activityRecharges'
import { item } from '../../content/rows'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { isHeroOf, isUnlocked } from '../legends'
import { marked, paid, paidAll } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { dayOf } from '../time'
import { mapOf } from '../wire'

// Each purchase earns the next day's prize, and all days the chosen hero. Its product's row allows one a day.

const progress = keptForRun(
  'total days',
  () => ({ hero: 0, bought: 0, taken: 0, hasFinal: false }),
  'by its kind',
)

const daysOf = (run: Run) => rowsIn(run, ActivityTotalDayRechargeTableData)

/** Too few days are left for all purchases: the hero is out of reach, but each day still sells its prize. */
const isTooLate = (role: Role, run: Run): boolean =>
  daysOf(run).length - progress(role, run).bought > dayOf(run.end) - dayOf()

function dataOf(role: Role, run: Run) {
  const { hero, bought, taken, hasFinal } = progress(role, run)
  const days = daysOf(run).map(
    ({ dayID }) => [dayID, { isRecharge: dayID <= bought, isReceive: dayID <= taken }] as const,
  )
  return { activityID: run.id, itemID: hero, isReceiveFinalPrize: hasFinal, rechargeData: mapOf(days) }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_SyncTotalDayRecharge, dataOf(role, run))

const dayPrizes = (role: Role, run: Run) => {
  const state = progress(role, run)
  return {
    prizes: daysOf(run)
      .filter(({ dayID }) => dayID <= state.bought)
      .map(({ dayID, dropID }) => ({ key: dayID, drop: dropID })),
    taken: {
      includes: (day: number) => day <= state.taken,
      push(day: number) {
        state.taken = day
      },
    },
  }
}

const finalPrize = (role: Role, run: Run) => {
  const { hero, bought } = progress(role, run)
  const prize = [item(hero, run.row.param1), ...run.row.finishPrize]
  return {
    prizes: bought < daysOf(run).length ? [] : [{ key: 1, prize }],
    taken: marked(progress(role, run), 'hasFinal'),
  }
}

onEvents('TOTALDAYRECHARGE', { reached: dayPrizes })
onEvents('TOTALDAYRECHARGE', { reached: finalPrize })

const messages = answeringIn('TOTALDAYRECHARGE', activity, {
  __cs__p_activity_synctotaldayrecharge: (_, role, run) => dataOf(role, run),
  __cs__p_activity_settotaldayrechargehero({ itemID }, role, run) {
    if (!isHeroOf([HeroQuality.legend], itemID)) return refused(Refusal.invalid)
    if (!isUnlocked(role, itemID)) return refused(Refusal.locked)
    if (progress(role, run).hasFinal) return refused(Refusal.taken)
    progress(role, run).hero = itemID
    tellData(role, run)
    return { itemID }
  },
  __cs__p_acticity_sendtotaldayrechargeprize: (_, role, run) =>
    paidAll(role, [dayPrizes(role, run)], () => tellData(role, run)),
  __cs__p_acticity_receivetotaldayrechargefinalprize: (_, role, run) =>
    paid(role, finalPrize(role, run), 1, () => tellData(role, run)),
})

export const feature: Feature = {
  messages,
  ...selling({
    offers: () => rowsOf(ActivityTotalDayRechargeTableData),
    isOnSale: (role, run, { dayID }) =>
      (!!progress(role, run).hero || isTooLate(role, run)) && progress(role, run).bought + 1 === dayID,
    bought(role, run) {
      progress(role, run).bought++
      tellData(role, run)
    },
  }),
}
