import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'

/** A file that a batch needs. */
export class VOSubloadItem {
  static readonly pool = new ObjectPoolItemUtils(VOSubloadItem)

  assetName = ''
  assetType = 0
  /** Kind of a skeleton template; 0 counts as 1. */
  paramInt = 0

  static create(assetName: string, assetType: number, paramInt = 0): VOSubloadItem {
    return Object.assign(VOSubloadItem.pool.getObj(), { assetName, assetType, paramInt })
  }
}
