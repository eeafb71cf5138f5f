import { Dispatcher } from '@/engine/Dispatcher'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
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

  get hasFreeDraw(): boolean {
    return !!this.role.record?.freeLeft && VideoAdControl.getInstance().isReady
  }
}
