import { mall } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityFirstRechargeResetTableData } from '@/staticdata/activityRecharges'
import { answering } from '../answering'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { keptPerRun, runningActivity } from '../schedule'
import { rowOf } from '../tables'
import { hasHadFirstBonus, renewFirstBonuses } from '../till'

const BONUSES_UNUSED = 4

const resets = keptPerRun('firstBonusResets', () => ({ count: 0 }))

const ruleOf = (role: Role, activityID: number) =>
  runningActivity(role, activityID) && rowOf(ActivityFirstRechargeResetTableData, activityID)

/** Once all bonuses for a first purchase have been had, they can be brought back. */
const messages = answering(mall, {
  __cs__p_activity_first_recharge_sync_data: (context, { role }) =>
    ruleOf(role, context.activityID)
      ? { errCode: 0, context, resetNum: resets(role, context.activityID).count }
      : { errCode: Refusal.closed, context },

  __cs__p_activity_first_recharge_reset({ activityID }, { role }) {
    const rule = ruleOf(role, activityID)
    if (!rule) return { errCode: Refusal.closed }
    const done = resets(role, activityID)
    if (done.count >= rule.resetTimes) return { errCode: Refusal.limit }
    if (!rule.resetIds.every(id => hasHadFirstBonus(role, id))) return { errCode: BONUSES_UNUSED }
    done.count++
    renewFirstBonuses(role, rule.resetIds)
    tell(role, mall.Activity_First_Recharge_Sync_Data, { context: { activityID }, resetNum: done.count })
    return { errCode: 0 }
  },
})

export const feature: Feature = { messages }
