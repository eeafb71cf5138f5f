import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityRandomPrizeTableData } from '@/staticdata/activityRecharges'
import { give, take } from '../bag'
import { roll } from '../drops'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'

// Purchases unlock chests, one after the other. Each is opened for its cost, and pays by chance.

const progress = keptForRun('random prizes', () => ({ spent: 0, opened: 0 }), 'by its kind')

const unlocked = (role: Role, run: Run) =>
  rowsOf(ActivityRandomPrizeTableData).filter(
    ({ activityID, condRechargeNum }) =>
      activityID === run.id && condRechargeNum <= progress(role, run).spent,
  )

function dataOf(role: Role, run: Run) {
  const { spent, opened } = progress(role, run)
  const prizeNum = unlocked(role, run).length
  return { activityID: run.id, rechargeNum: spent, prizeNum, prizeLastNum: prizeNum - opened }
}

/** Chests that cost something were only an offer. */
onEvents('RANDOMPRIZE', {
  ended: (role, run) =>
    unlocked(role, run)
      .slice(progress(role, run).opened)
      .flatMap(({ cost, prizeID }) => (cost.length ? [] : roll(prizeID))),
})

export const feature: Feature = {
  messages: answeringIn('RANDOMPRIZE', activity, {
    __cs__p_activity_getrandomprizedata: (_, role, run) => dataOf(role, run),
    __cs__p_activity_receiverandomprize(_, role, run) {
      const mine = progress(role, run)
      const chest = unlocked(role, run)[mine.opened]
      if (!chest) return refused(Refusal.locked)
      if (!take(role, chest.cost)) return refused(Refusal.lacking)
      const rewards = roll(chest.prizeID)
      mine.opened++
      give(role, rewards)
      tell(role, activity.Activity_GetRandomPrizeData, dataOf(role, run))
      return { rewards }
    },
  }),
  deed(role, deed) {
    if (deed.name !== 'recharged') return
    for (const run of runsOf(role, 'RANDOMPRIZE')) {
      progress(role, run).spent += deed.count
      tell(role, activity.Activity_GetRandomPrizeData, dataOf(role, run))
    }
  },
}
