import type { IPoolObject } from '@/common/pool/IPoolObject'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { VOSubloadItem } from './VOSubloadItem'

/** The files of one batch, used again and again. */
export class VOSubloadList implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(VOSubloadList)

  id = ''
  loadList: VOSubloadItem[] = []

  /** Puts a list and all its items back. */
  static remove(list: VOSubloadList): void {
    for (const item of list.loadList) VOSubloadItem.pool.putObj(item)
    VOSubloadList.pool.putObj(list)
  }

  resetToPool(): void {
    this.id = ''
    this.loadList = []
  }
}
