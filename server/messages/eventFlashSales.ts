import { activity } from '@/modules/protocol/activity'
import { ActivityLimitedTimeSecKillTableData } from '@/staticdata/activityRecharges'
import { SeasonMaxScoreRechargeGroupTableData } from '@/staticdata/funds'
import { clientInts } from '../clientInts'
import { answeringIn, keptForRun, type Run, running } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// Products that can be bought a few times while their activity runs.

const bought = keptForRun('event flash sales', (): Record<number, number> => ({}), 'nothing')

const offers = () => rowsOf(ActivityLimitedTimeSecKillTableData)
const soldAs = (rechargeID: number) => offers().find(({ rechargeId }) => rechargeId === rechargeID)

function dataOf(role: Role, run: Run) {
  const records = offers()
    .filter(({ activityId }) => activityId === run.id)
    .map(
      ({ rechargeId: id }) => [id, { beginTime: run.begin, buyCount: bought(role, run)[id] ?? 0 }] as const,
    )
  return { activityID: run.id, data: { rechargeData: mapOf(records) } }
}

export const feature: Feature = {
  messages: answeringIn('LIMITED_TIME_SECKILL', activity, {
    __cs__p_activity_limitedtimeseckill_syncdata: (_, role, run) => dataOf(role, run),
  }),
  // A veteran has seen the offers that come by the calendar or by trophies, so these don't greet them.
  veteran(role) {
    for (const { clientID } of offers()) clientInts(role)[clientID] = clientID
    for (const { client } of rowsOf(SeasonMaxScoreRechargeGroupTableData)) clientInts(role)[client] = client
  },
  refusesRecharge(role, { id }, wanted) {
    const offer = soldAs(id)
    const run = offer && running(role, offer.activityId)
    return !!offer && (!run || (bought(role, run)[id] ?? 0) + wanted > offer.buyCount)
  },
  deed(role, deed) {
    const offer = deed.name === 'recharged' && soldAs(deed.recharge)
    const run = offer && running(role, offer.activityId)
    if (!run) return
    bought(role, run)[offer.rechargeId] = (bought(role, run)[offer.rechargeId] ?? 0) + 1
    tell(role, activity.Activity_LimitedTimeSecKill_SyncData, dataOf(role, run))
  },
}
