import type { SubloadItem } from '@/common/subloading/ISubloading'
import { AssetType } from './AssetType'

/** Pictures, as whatever fetches files ahead takes them. */
export const pictureFiles = (addresses: readonly string[]): SubloadItem[] =>
  addresses.map(assetName => ({ assetName, assetType: AssetType.picture }))
