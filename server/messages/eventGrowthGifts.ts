import { activitygrowup } from '@/modules/protocol/activitygrowup'
import {
  ActivityRechargeExpRewardTableData,
  ActivityRechargeExpTableData,
} from '@/staticdata/activityRecharges'
import { onEvents } from '../events/course'
import { countingPurchases } from '../events/purchases'
import { answeringIn, keptForRun, type Run, rowsIn, running } from '../events/runs'
import { soldAs } from '../events/selling'
import type { Feature } from '../features'
import { paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// Packs that also bring growth points, and milestones that these open.

const growth = keptForRun('event growth', () => ({ points: 0, claimed: [] as number[] }), 'by its kind')

const packs = () => rowsOf(ActivityRechargeExpTableData)

const milestones = (role: Role, run: Run) => ({
  prizes: rowsIn(run, ActivityRechargeExpRewardTableData)
    .filter(row => row.needExpNum <= growth(role, run).points)
    .map(({ rewardID, prize }) => ({ key: rewardID, prize })),
  taken: growth(role, run).claimed,
})

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  nExp: growth(role, run).points,
  data: mapOf(growth(role, run).claimed.map(id => [id, true])),
  rechargeInfo: packs().flatMap(({ activityID, rechargeID }) => (activityID === run.id ? rechargeID : [])),
})

const tellData = (role: Role, run: Run): void =>
  tell(role, activitygrowup.Activity_SyncActivityRechargeExpInfo, dataOf(role, run))

onEvents('RECHARGEEXP', { reached: milestones })

const messages = answeringIn('RECHARGEEXP', activitygrowup, {
  __cs__p_activity_syncactivityrechargeexpinfo: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receiveactivityrechargeexp: ({ rewardID }, role, run) =>
    paid(role, milestones(role, run), rewardID, () => tellData(role, run)),
})

export const feature: Feature = {
  messages,
  deed: countingPurchases('RECHARGEEXP', milestones, (role, run, { recharge }) => {
    const pack = soldAs(packs(), recharge)
    if (pack?.activityID !== run.id) return
    growth(role, run).points += pack.expNum
    tellData(role, run)
  }),
  refusesRecharge(role, { id }) {
    const pack = soldAs(packs(), id)
    return !!pack && !running(role, pack.activityID)
  },
}
