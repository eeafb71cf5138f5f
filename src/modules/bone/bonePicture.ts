import { pictureFiles } from '@/common/assets/pictureFiles'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { pageOf } from '@/engine/Skeleton'
import { CSVBoneTableData } from '@/staticdata/looks'
import { boneAddress } from './boneAddress'

/** The picture that an animation is made of, to be fetched ahead. The skeletons' data are already there. */
export function bonePicture(animationId: number): readonly SubloadItem[] {
  const row = CSVBoneTableData.getData(animationId)
  return pictureFiles(row ? [pageOf(boneAddress(row.skUrl).url)] : [])
}
