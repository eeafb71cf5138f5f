import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_BingoLuckDraw_GetLuckDrawData } from '@/modules/protocol/activity'
import { ActivityBingoLuckDrawTableData } from '@/staticdata/activityDraws'
import { single } from '@/utils/single'
import { VoBingoLuckDrawData } from './VoBingoLuckDrawData'

/** The cards of both bingos. */
export class VoBingoLuckDrawControl extends Dispatcher<'BINGO_CHANGE'> {
  static readonly getInstance = single(() => new VoBingoLuckDrawControl())

  private readonly role = perRole(() => ({ m_dataMap: new Map<number, VoBingoLuckDrawData>() }))

  dataOf(activityID: number): VoBingoLuckDrawData | undefined {
    return this.role.m_dataMap.get(activityID)
  }

  receiveBingoLuckDrawGetData({
    errorcode,
    activityID,
    _data,
  }: PTCL_S_Activity_BingoLuckDraw_GetLuckDrawData): void {
    const row = ActivityBingoLuckDrawTableData.getData(activityID)
    if (errorcode || !row) return
    this.role.m_dataMap.set(activityID, new VoBingoLuckDrawData(row, _data))
    this.event('BINGO_CHANGE')
  }
}
