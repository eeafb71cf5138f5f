import { activity } from '@/modules/protocol/activity'
import { ActivityLimitedTimeSecKillTableData } from '@/staticdata/activityRecharges'
import { SeasonMaxScoreRechargeGroupTableData } from '@/staticdata/funds'
import { clientInts } from '../clientInts'
import { answeringIn, keptForRun, type Run } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// Products that can be bought a few times while their activity runs.

const bought = keptForRun('event flash sales', (): Record<number, number> => ({}), 'nothing')

const offers = () => rowsOf(ActivityLimitedTimeSecKillTableData)

function dataOf(role: Role, run: Run) {
  const records = offers()
    .filter(({ activityId }) => activityId === run.id)
    .map(
      ({ rechargeId: id }) => [id, { beginTime: run.begin, buyCount: bought(role, run)[id] ?? 0 }] as const,
    )
  return { activityID: run.id, data: { rechargeData: mapOf(records) } }
}

const messages = answeringIn('LIMITED_TIME_SECKILL', activity, {
  __cs__p_activity_limitedtimeseckill_syncdata: (_, role, run) => dataOf(role, run),
})

export const feature: Feature = {
  messages,
  // A veteran has seen the offers that come by the calendar or by trophies, so these don't greet them.
  veteran(role) {
    for (const { clientID } of offers()) clientInts(role)[clientID] = clientID
    for (const { client } of rowsOf(SeasonMaxScoreRechargeGroupTableData)) clientInts(role)[client] = client
  },
  ...selling({
    offers: () =>
      offers().map(({ activityId, rechargeId, buyCount }) => ({
        activityID: activityId,
        rechargeID: rechargeId,
        buyCount,
      })),
    isOnSale: (role, run, { rechargeID, buyCount }) => (bought(role, run)[rechargeID] ?? 0) < buyCount,
    bought(role, run, { rechargeID }) {
      bought(role, run)[rechargeID] = (bought(role, run)[rechargeID] ?? 0) + 1
      tell(role, activity.Activity_LimitedTimeSecKill_SyncData, dataOf(role, run))
    },
  }),
}
