/*
 * Pays a rebate for every full batch of chests bought through one exchange. The deed hook adds
 * purchases to a counter, reached turns the counter into a claimable prize, and claiming subtracts
 * the batches that were paid, so the remainder counts towards the next.
 */
import { activity } from '@/modules/protocol/activity'
import { ActivityTotalGivePrizeTableData } from '@/staticdata/activityRecharges'
import { times } from '../drops'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { paidAll } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf } from '../tables'

// Every full batch of chests that one exchange has sold earns a prize.

const KIND = 'TOTALGIVEPRIZE'

/** The chests for which no rebate has been paid yet. */
const counted = keptForRun('event box rebate', () => ({ num: 0 }), 'by its kind')

const rebateOf = ({ id }: Run) => rowOf(ActivityTotalGivePrizeTableData, id)!
const dataOf = (role: Role, run: Run) => ({ activityID: run.id, num: counted(role, run).num })

/** One prize for each full batch. */
const reached = (role: Role, run: Run) => {
  const { num: batch, prize } = rebateOf(run)
  // A batch size of 0 gives a count of 0 instead of a division by zero. With batches of 10, 25
  // chests make 2.
  const count = batch && Math.floor(counted(role, run).num / batch)
  return {
    prizes: count ? [{ key: count, prize: times(prize, count) }] : [],
    taken: {
      // Stands in for the usual list of claimed keys: with no full batch, everything counts as
      // taken.
      includes: () => !count,
      // Recording the claim lowers the counter by the count fixed above: 25 chests less 2 batches
      // of 10 leave 5.
      push: () => {
        counted(role, run).num -= count * batch
      },
    },
  }
}

onEvents(KIND, { reached })

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_synctotalgiveprize: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receivetotalgiveprize: (_, role, run) =>
    paidAll(role, [reached(role, run)], () =>
      tell(role, activity.Activity_SyncTotalGivePrize, dataOf(role, run)),
    ),
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name !== 'bought') return
    for (const run of runsOf(role, KIND)) {
      // Each run rebates a single exchange, so purchases elsewhere leave its counter alone.
      if (rebateOf(run).param2 !== deed.exchange) continue
      counted(role, run).num += deed.count
      tell(role, activity.Activity_SyncTotalGivePrize, dataOf(role, run))
    }
  },
}
