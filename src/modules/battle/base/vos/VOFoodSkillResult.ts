import type { IPoolObject } from '@/common/pool/IPoolObject'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'

/** What feeding one tower to another makes of the merge. */
export class VOFoodSkillResult implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(VOFoodSkillResult)

  /** The hero that comes of it; -1: as in any merge. */
  heroid = -1
  /** By how many merge levels it grows. */
  number = 1
  buffId = -1

  reset(heroid: number, number: number, buffId: number): this {
    this.heroid = heroid
    this.number = number
    this.buffId = buffId
    return this
  }

  resetToPool(): void {
    this.reset(-1, 1, -1)
  }
}
