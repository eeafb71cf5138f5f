import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { VOMonsterSummon } from '../vos/VOMonsterSummon'

/** The monsters that kills have sent to one side. They set out one at a time. */
export class SummonQueue {
  readonly waiting: VOMonsterSummon[] = []
  /** Milliseconds until the next may go. They pass only while one waits. */
  interval = 0

  /** The one whose turn has come, if any. The caller puts it back into its pool. */
  next(elapsedMs: number): VOMonsterSummon | undefined {
    if (!this.waiting.length) return undefined
    this.interval -= elapsedMs
    if (this.interval > 0) return undefined
    this.interval += ConfigIntTableDataUtils.getBattleInitSummonInterval()
    return this.waiting.shift()
  }

  reset(): void {
    for (const summon of this.waiting.splice(0)) VOMonsterSummon.pool.putObj(summon)
    this.interval = 0
  }
}
