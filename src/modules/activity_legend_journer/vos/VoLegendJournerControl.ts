import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { PTCL_S_Activity_NewStageReward_GetData } from '@/modules/protocol/activitylegendjourner'
import type { ActivityNewStageRewardGroupTableData } from '@/staticdata/activityStages'
import { single } from '@/utils/single'

/** The hero of the journey, and how often each pool was bought. */
export class VoLegendJournerControl extends ActivityRecords<PTCL_S_Activity_NewStageReward_GetData> {
  static readonly getInstance = single(() => new VoLegendJournerControl())

  leftIn({ activityID, limitRechargeNum }: ActivityNewStageRewardGroupTableData, poolID: number): number {
    return limitRechargeNum - (this.recordOf(activityID)?.stages.getObj(poolID)?.rechargeNum ?? 0)
  }

  isOnSale(stage: ActivityNewStageRewardGroupTableData): boolean {
    return this.leftIn(stage, stage.rechargePool1) > 0 || this.leftIn(stage, stage.rechargePool2) > 0
  }
}
