import type { IPoolObject } from '@/common/pool/IPoolObject'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'

type Weight = number | boolean

/** Sorts records by several weights, the most important first; the heaviest record comes first. */
export class VOItemSortHelper implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(VOItemSortHelper)

  readonly m_arrWeights: number[] = []
  data: unknown

  /** Sorts the whole list. Equal ones keep their order. */
  static sort(list: VOItemSortHelper[], _first?: number, _last?: number): void {
    list.sort((a, b) => b.comp(a))
  }

  /** All steps in one: a new list of the records in their order. */
  static sorted<T>(records: readonly T[], weightsOf: (record: T) => readonly Weight[]): T[] {
    const helpers = records.map(record => {
      const helper = VOItemSortHelper.pool.getObj()
      helper.data = record
      for (const weight of weightsOf(record)) helper.addWeightByPriority(weight)
      return helper
    })
    VOItemSortHelper.sort(helpers)
    const sorted = helpers.map(helper => helper.data as T)
    for (const helper of helpers) VOItemSortHelper.pool.putObj(helper)
    return sorted
  }

  addWeightByPriority(weight: Weight): void {
    this.m_arrWeights.push(Number(weight))
  }

  /** 1 if this one is heavier, -1 if it is lighter. */
  comp(other: VOItemSortHelper): number {
    for (let i = 0; i < this.m_arrWeights.length; i++) {
      const difference = this.m_arrWeights[i] - other.m_arrWeights[i]
      if (difference) return Math.sign(difference)
    }
    return 0
  }

  clear(): void {
    this.m_arrWeights.length = 0
    this.data = undefined
  }

  resetToPool(): void {
    this.clear()
  }
}
