import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ModeStore } from '@/modules/playassemble/ModeStore'
import { type Step, stepOf } from '@/modules/playassemble/steps'
import { PTCL_T_Activity_RandomArena_Data } from '@/modules/protocol/activity'
import { RandomArenaRewardTableDataUtils } from '@/modules/utils/leagues'
import { setting } from '@/modules/utils/setting'
import type { ActivityTableData } from '@/staticdata/activities'
import { single } from '@/utils/single'

export class VORandomArenaControl extends ModeStore<PTCL_T_Activity_RandomArena_Data> {
  static readonly getInstance = single(() => new VORandomArenaControl(PTCL_T_Activity_RandomArena_Data))

  runsLeft(activityID: number): number {
    const most = setting('randomArena_day_num')
    return Math.max(0, most - this.getData(activityID).dayNum)
  }

  /** Of a new run: a ticket, if the player has one, or else diamonds. */
  feeOf({ randomArenaFirstCost: [ticket], randomArenaSecondCost: [diamonds] }: ActivityTableData): Drop {
    const hasTicket = ticket && VOItemControl.getInstance().checkEnoughItem(ticket.dropID, ticket.dropNum)
    return hasTicket ? ticket : diamonds
  }

  stepsOf(activityID: number): Step[] {
    const { isTicket, winNum, reward } = this.getData(activityID)
    return (RandomArenaRewardTableDataUtils.getList(activityID) ?? []).map(row =>
      stepOf(row.num, row.reward, isTicket ? winNum : -1, reward.containsKey(row.num)),
    )
  }
}
