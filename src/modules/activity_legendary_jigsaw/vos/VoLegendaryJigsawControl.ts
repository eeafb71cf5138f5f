import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_GetLayerTaskData } from '@/modules/protocol/activity'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ActivityLayerTaskTableDataUtils } from '@/modules/utils/draws'
import type { ActivityLayerTaskTableData } from '@/staticdata/activityLayers'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'

/** The picture that the player is at. */
export interface VoLegendaryJigsawData {
  readonly tableData: ActivityLayerTaskTableData
  /** One for each piece. */
  readonly tasks: readonly VOTask[]
  readonly achieve: 'pieces are covered' | 'prize waits' | 'prize taken'
}

export class VoLegendaryJigsawControl extends ActivityRecords<PTCL_S_Activity_GetLayerTaskData> {
  static readonly getInstance = single(() => new VoLegendaryJigsawControl())

  receiveSyncActivityLegendaryJigsawInfo(data: PTCL_S_Activity_GetLayerTaskData): void {
    if (data.currLayer <= 0) return void LogUtils.log(`4000057 currLayer=${data.currLayer}`)
    this.take(data)
  }

  getActivityDataById(activityID: number): VoLegendaryJigsawData | undefined {
    const data = this.recordOf(activityID)
    const tableData =
      data && ActivityLayerTaskTableDataUtils.getDataByActivityIDAndLayer(activityID, data.currLayer)
    if (!tableData) return undefined
    const tasks = VOTaskControl.getInstance().tasksWith(tableData.tasks)
    const isOver = data.isRecieveLayerPrize || tasks.length < tableData.tasks.length
    const isWhole = tasks.every(({ state }) => state === TaskState.taken)
    return {
      tableData,
      tasks,
      achieve: isOver ? 'prize taken' : isWhole ? 'prize waits' : 'pieces are covered',
    }
  }

  /** For the whole picture. */
  duePrizes(activityID: number): readonly Drop[] {
    const { achieve, tableData } = this.getActivityDataById(activityID) ?? {}
    return (achieve === 'prize waits' && tableData?.prizes) || []
  }
}
