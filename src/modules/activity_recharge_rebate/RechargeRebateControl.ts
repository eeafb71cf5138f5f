/*
 * Draws the goals of one rebate activity, daily or total, with the prize of each. The client type
 * decides the wording and the countdown, while the store supplies what was spent and what was
 * claimed. The function shown turns each rebate into a task, so that the common task row can draw,
 * claim and lead to the top-up.
 */
import { untilMidnight } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { UI_ViewRechargeRebate } from '@/guicode/viewuicode/activity_recharge_rebate'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { openDiamondTopUp } from '@/modules/mall/mallWays'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { SendRechargeRebateMsg } from '@/modules/protocol/rechargerebatemsg'
import { amountOf, priceText } from '@/modules/recharge/priceText'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import { REBATES } from './rebates'
import { rechargeRebateScenes } from './scenes'
import { type Rebate, VoRechargeRebateControl } from './VoRechargeRebateControl'

/** Prizes for what the player spends, in a day or in all. */
export class RechargeRebateControl extends EventPage<UI_ViewRechargeRebate> {
  static readonly getInstance = single(
    () => new RechargeRebateControl(UI_ViewRechargeRebate, rechargeRebateScenes.main),
  )

  protected override draw(): void {
    const { view, activityID } = this
    const { clientType } = this.activity
    const isDaily = REBATES.daily.some(type => type === clientType)
    const rebates = VoRechargeRebateControl.getInstance().rebatesOf(activityID)
    view.c_span.pageIf('daily', isDaily)
    // What was spent today counts no longer than that.
    if (isDaily) this.countdown(view.m_txt_time, untilMidnight)
    view.m_txt_title.text = word(isDaily ? 'event_10015' : 'event_10017')
    // With 3000 spent, goals of 600 and 3000 are both reached and nothing is open; a further goal
    // of 5000 would keep it open.
    const isOpen = rebates.some(({ count, goal }) => count < goal)
    // The last day has no new day after it, so reached goals then hide the line.
    const renews = isDaily && !this.activity.isLastDay
    const daily = isOpen ? 'recharge_rebate_daily' : 'wish_pool_ad_refresh_time_tips'
    view.m_txt_line.text = word(isDaily ? daily : 'recharge_rebate_total')
    // Once all goals are reached, only a new day brings something.
    view.m_txt_line.visible = isOpen || renews
    view.m_list_task.fill(inTaskOrder(rebates.map(shown)), (row, rebate) => {
      // The row is named by its goal, not its place, since the order of tasks can change.
      row.name = `goal_${rebate.goal}`
      showTask(row, rebate)
    })
    standBelow(view.m_host, view.m_list_task)
  }
}

/**
 * Spending and goal are both in cents and go through the same conversion, so that the two stay
 * comparable in the row.
 */
const shown = ({ row, count, goal, isClaimed }: Rebate): ShownTask => ({
  title: word('recharge_rebate_goal', priceText(goal)),
  count: amountOf(count),
  goal: amountOf(goal),
  rewards: row.prize,
  isClaimed,
  // The prize is named by its row id, the same key under which the store finds the claimed mark.
  claim: () =>
    SendRechargeRebateMsg.__cs__p_activity_receivetotalrechargeprize({
      activityID: row.activityID,
      prizeID: row.id,
    }),
  go: game.mayRecharge() ? openDiamondTopUp : undefined,
})
