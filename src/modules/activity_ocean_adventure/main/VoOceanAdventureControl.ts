import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_LuckyTroupe_GetData } from '@/modules/protocol/activity'
import { holds } from '@/modules/utils/owned'
import { single } from '@/utils/single'
import { VoOceanAdventureData } from './VoOceanAdventureData'

export class VoOceanAdventureControl extends Dispatcher<'OCEAN_CHANGE'> {
  static readonly getInstance = single(() => new VoOceanAdventureControl())

  private readonly role = perRole(() => ({ data: undefined as VoOceanAdventureData | undefined }))

  /** None before the server has told of it. */
  get oceanAdventureData(): VoOceanAdventureData | undefined {
    return this.role.data
  }

  responseLuckyTroupeGetData(sync: PTCL_S_Activity_LuckyTroupe_GetData): void {
    if (sync.errorcode) return
    this.role.data = new VoOceanAdventureData(sync)
    this.event('OCEAN_CHANGE')
  }

  get canDraw(): boolean {
    return !!this.role.data?.cost.some(holds)
  }
}
