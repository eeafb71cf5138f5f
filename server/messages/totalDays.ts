import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityTotalDayRechargeTableData } from '@/staticdata/activityRecharges'
import { item } from '../../content/rows'
import { give } from '../bag'
import { roll, summed } from '../drops'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { isHeroOf, isUnlocked } from '../legends'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// Each purchase earns the next day's prize, and all days the chosen hero. Its product's row allows one a day.

const progress = keptForRun(
  'total days',
  () => ({ hero: 0, bought: 0, taken: 0, hasFinal: false }),
  'by its kind',
)

const daysOf = ({ id }: Run) => rowsOf(ActivityTotalDayRechargeTableData).filter(row => row.activityID === id)

function dataOf(role: Role, run: Run) {
  const { hero, bought, taken, hasFinal } = progress(role, run)
  const days = daysOf(run).map(
    ({ dayID }) => [dayID, { isRecharge: dayID <= bought, isReceive: dayID <= taken }] as const,
  )
  return { activityID: run.id, itemID: hero, isReceiveFinalPrize: hasFinal, rechargeData: mapOf(days) }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_SyncTotalDayRecharge, dataOf(role, run))

function dayPrizes(role: Role, run: Run) {
  const { bought, taken } = progress(role, run)
  return summed(
    daysOf(run).flatMap(({ dayID, dropID }) => (dayID > taken && dayID <= bought ? roll(dropID) : [])),
  )
}

function finalPrize(role: Role, run: Run) {
  const { hero, bought, hasFinal } = progress(role, run)
  return hasFinal || bought < daysOf(run).length ? [] : [item(hero, run.row.param1), ...run.row.finishPrize]
}

onEvents('TOTALDAYRECHARGE', { ended: (role, run) => [...dayPrizes(role, run), ...finalPrize(role, run)] })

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
  __cs__p_acticity_sendtotaldayrechargeprize(_, role, run) {
    const state = progress(role, run)
    const rewards = dayPrizes(role, run)
    if (!rewards.length) return refused(Refusal.notReached)
    state.taken = state.bought
    give(role, rewards)
    tellData(role, run)
    return { rewards }
  },
  __cs__p_acticity_receivetotaldayrechargefinalprize(_, role, run) {
    const rewards = finalPrize(role, run)
    if (!rewards.length) return refused(Refusal.notReached)
    progress(role, run).hasFinal = true
    give(role, rewards)
    tellData(role, run)
    return { rewards }
  },
})

export const feature: Feature = {
  messages,
  ...selling({
    offers: () => rowsOf(ActivityTotalDayRechargeTableData),
    isOnSale: (role, run, { dayID }) =>
      !!progress(role, run).hero && progress(role, run).bought + 1 === dayID,
    bought(role, run) {
      progress(role, run).bought++
      tellData(role, run)
    },
  }),
}
