import { ModeStore } from '@/modules/playassemble/ModeStore'
import { type Step, stepOf } from '@/modules/playassemble/steps'
import { PTCL_S_Activity_SyncTotalWinData } from '@/modules/protocol/totalwinawardactivity'
import { ActivityTotalWinPrizeTableDataUtils } from '@/modules/utils/matches'
import { single } from '@/utils/single'

export class VoFightWinStreakControl extends ModeStore<PTCL_S_Activity_SyncTotalWinData> {
  static readonly getInstance = single(() => new VoFightWinStreakControl(PTCL_S_Activity_SyncTotalWinData))

  stepsOf(activityID: number): Step[] {
    const { winNum, prize } = this.getData(activityID)
    return ActivityTotalWinPrizeTableDataUtils.getDataByActivityId(activityID).map(row =>
      stepOf(row.winNum, row.prize, winNum, prize.containsKey(row.winNum)),
    )
  }
}
