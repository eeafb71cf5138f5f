import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_BattlePassSyncData } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { VoActivityWinterData } from './VoActivityWinterData'

/** The role's pass, as the server has last told it. */
export class VoActivityWinterControl extends Dispatcher<'PASS_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityWinterControl())

  private readonly role = perRole(() => ({ record: undefined as VoActivityWinterData | undefined }))

  get serverdata(): VoActivityWinterData | undefined {
    return this.role.record
  }

  /** The answer for a pass that has just ended is empty: it names no round. */
  initServerData(data: PTCL_S_Activity_BattlePassSyncData): void {
    if (!data.raffleRound) return
    this.role.record = new VoActivityWinterData(data)
    this.event('PASS_CHANGE')
  }
}
