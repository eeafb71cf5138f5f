import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { PTCL_S_Activity_GetRandomPrizeData as Reply } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { VOCaptainTreasure } from './VOCaptainTreasure'

export class VOCaptainTreasureControl extends ActivityRecords<Reply, VOCaptainTreasure, 'CAME_NEARER'> {
  static readonly getInstance = single(() => new VOCaptainTreasureControl())

  override take(reply: Reply): void {
    const { activityID, rechargeNum } = reply
    const before = this.recordOf(activityID)
    super.take(reply)
    if (before && !before.isMaxGetNum && rechargeNum > before.rechargeNum)
      this.event('CAME_NEARER', activityID)
  }

  protected override read(reply: Reply): VOCaptainTreasure {
    return new VOCaptainTreasure(reply)
  }
}
