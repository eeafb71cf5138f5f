import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { PTCL_S_Activity_BattlePassSyncData as Reply } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { VoActivityWinterData } from './VoActivityWinterData'

/** The role's passes. The anniversary's runs beside a season's. */
export class VoActivityWinterControl extends ActivityRecords<Reply, VoActivityWinterData> {
  static readonly getInstance = single(() => new VoActivityWinterControl())

  /** The answer for a pass that has just ended is empty: it names no round. */
  protected override read(reply: Reply): VoActivityWinterData | undefined {
    return reply.raffleRound ? new VoActivityWinterData(reply) : undefined
  }
}
