import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { isRefused } from '@/modules/panels/replies'
import type {
  PTCL_S_Activity_First_Recharge_Reset,
  PTCL_S_Activity_First_Recharge_Sync_Data,
} from '@/modules/protocol/mall'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { all } from '@/modules/utils/shapes'
import { ActivityFirstRechargeResetTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'
import { mallOnStage } from '../mallTabs'
import { openMall } from '../mallWays'
import { ShelfId } from '../ShelfId'

const ruleOf = (activityID: number) =>
  all(ActivityFirstRechargeResetTableData).find(({ id }) => id === activityID)

/** How often the bonuses for a first purchase have been brought back. */
export class VoFirstRechargeResetControl extends Dispatcher<'RESET_CHANGE'> {
  static readonly getInstance = single(() => new VoFirstRechargeResetControl())

  private readonly role = perRole(() => ({ resets: new Map<number, number>() }))

  hasRule(activityID: number): boolean {
    return !!ruleOf(activityID)
  }

  resetsLeft(activityID: number): number {
    return (ruleOf(activityID)?.resetTimes ?? 0) - (this.role.resets.get(activityID) ?? 0)
  }

  /** Then there is nothing to bring back yet. */
  hasBonusLeft(activityID: number): boolean {
    const recharges = RechargeControl.getInstance()
    return !!ruleOf(activityID)?.resetIds.some(id => !recharges.countOf(id).bFirstPrize)
  }

  responseFirstRechargeResetData({
    errCode,
    context,
    resetNum,
  }: PTCL_S_Activity_First_Recharge_Sync_Data): void {
    if (!errCode) this.role.resets.set(context.activityID, resetNum)
    this.event('RESET_CHANGE')
  }

  responseReset(reply: PTCL_S_Activity_First_Recharge_Reset): void {
    if (!isRefused(reply, { 4: 'activity_reset_first_diamon_recharge_tips' }) && mallOnStage.tab)
      openMall(ShelfId.diamonds)
  }
}
