import { Dispatcher } from '@/engine/Dispatcher'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { hasDueMilestone } from '@/modules/activitys/milestones'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_LuckRaffle_GetData } from '@/modules/protocol/activity'
import { ActivityLuckRaffleTableData } from '@/staticdata/activityDraws'
import { single } from '@/utils/single'
import { VoLuckRaffleData } from './VoLuckRaffleData'

export class VoActivityLuckRallfeControl extends Dispatcher<'RAFFLE_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityLuckRallfeControl())

  private readonly role = perRole(() => ({ record: undefined as VoLuckRaffleData | undefined }))

  get serverdata(): VoLuckRaffleData | undefined {
    return this.role.record
  }

  receiveActivityLuckRaffleGetData(data: PTCL_S_Activity_LuckRaffle_GetData): void {
    const row = ActivityLuckRaffleTableData.getData(data.activityID)
    this.role.record = row && new VoLuckRaffleData(data, row)
    this.event('RAFFLE_CHANGE')
  }

  updateRedPoint(): boolean {
    const { record } = this.role
    if (!record) return false
    return (
      (record.freeLeft > 0 && VideoAdControl.getInstance().canReward) || hasDueMilestone(record.totalNumInfo)
    )
  }
}
