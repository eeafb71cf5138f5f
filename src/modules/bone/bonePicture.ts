import { pictureFiles } from '@/common/assets/pictureFiles'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { pageOf } from '@/engine/Skeleton'
import { CSVBoneTableData } from '@/staticdata/looks'
import { boneAddress } from './boneAddress'

/** What an animation's figure is drawn with, for whoever fetches it ahead: the data of all skeletons come together. */
export function bonePicture(animationId: number): readonly SubloadItem[] {
  const row = CSVBoneTableData.getData(animationId)
  return pictureFiles(row ? [pageOf(boneAddress(row.skUrl).url)] : [])
}
