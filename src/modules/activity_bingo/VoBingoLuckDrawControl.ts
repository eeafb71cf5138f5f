import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { PTCL_S_Activity_BingoLuckDraw_GetLuckDrawData as Reply } from '@/modules/protocol/activity'
import { ActivityBingoLuckDrawTableData } from '@/staticdata/activityDraws'
import { single } from '@/utils/single'
import { VoBingoLuckDrawData } from './VoBingoLuckDrawData'

/** The cards of both bingos. */
export class VoBingoLuckDrawControl extends ActivityRecords<Reply, VoBingoLuckDrawData> {
  static readonly getInstance = single(() => new VoBingoLuckDrawControl())

  protected override read({ activityID, _data }: Reply): VoBingoLuckDrawData | undefined {
    const row = ActivityBingoLuckDrawTableData.getData(activityID)
    return row && new VoBingoLuckDrawData(row, _data)
  }
}
