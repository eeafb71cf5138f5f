import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_BattlePassSyncData } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { VoActivityWinterData } from './VoActivityWinterData'

/** The role's passes by activity id, as the server has last told them. The anniversary's runs beside a season's. */
export class VoActivityWinterControl extends Dispatcher<'PASS_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityWinterControl())

  private readonly role = perRole(() => ({ passes: new Map<number, VoActivityWinterData>() }))

  getServerData(activityID: number): VoActivityWinterData | undefined {
    return this.role.passes.get(activityID)
  }

  /** The answer for a pass that has just ended is empty: it names no round. */
  initServerData(data: PTCL_S_Activity_BattlePassSyncData): void {
    if (!data.raffleRound) return
    this.role.passes.set(data.activityID, new VoActivityWinterData(data))
    this.event('PASS_CHANGE')
  }
}
