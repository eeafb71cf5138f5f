import { SendTask } from '@/modules/protocol/task'
import { TaskTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { Achievement } from '../taskKinds'
import { VOTaskControl } from './VOTaskControl'

/** What the player asks of the server about tasks. */
export class ServiceTask {
  static readonly getInstance = single(() => new ServiceTask())

  /** The ids of the batch that is under way. */
  m_batchTask: readonly number[] = []

  /** As a batch it takes the given tasks; without any, all finished ones that are shown with this one. */
  requestC_Role_TakeTask(taskID: number, isExtra = false, isBatch = false, ids?: readonly number[]): void {
    if (isBatch) this.requestC_Role_BatchTaskGetPrize(ids?.length ? ids : finishedWith(taskID))
    else SendTask.__cs__p_role_taketask({ taskID, isExtra })
  }

  requestC_Role_BatchTaskGetPrize(tasks: readonly number[]): void {
    if (!tasks.length) return
    this.m_batchTask = tasks
    SendTask.__cs__p_role_batchtaskgetprize({ tasks })
  }

  requestC_Role_ClientTaskAddCount(count: number, taskID: number): void {
    SendTask.__cs__p_role_clienttaskaddcount({ count, taskID })
  }

  requestC_Role_ClientTaskAddGroupCount(count: number, groupID: number): void {
    SendTask.__cs__p_role_clienttaskaddgroupcount({ count, groupID })
  }

  requestC_Role_ClientTaskAddAdvertBegin(advertID: number): void {
    SendTask.__cs__p_role_clientbeginadvert({ advertID })
  }

  requestC_Role_ClientTaskAddAdvert(advertID: number, isRealPlay: boolean): void {
    SendTask.__cs__p_role_clienttaskaddadvert({ advertID, isRealPlay })
  }

  requestC_Role_TakeTaskBox(boxID: number, groupType: number): void {
    SendTask.__cs__p_role_taketaskbox({ boxID, groupType })
  }

  requestC_Role_ReplaceRandTask(taskIndex: number): void {
    SendTask.__cs__p_role_replacerandtask({ taskIndex })
  }
}

function finishedWith(taskID: number): number[] {
  const store = VOTaskControl.getInstance()
  const row = TaskTableData.getData(taskID)
  if (!row) return []
  const shown =
    row.clientType === Achievement.phase
      ? store.getTaskListByClientType(row.clientType)
      : store.getTaskListByShowType(row.showType)
  return store.getLimitVecTaskID(shown.filter(({ tableData }) => tableData.clientType === row.clientType))
}
