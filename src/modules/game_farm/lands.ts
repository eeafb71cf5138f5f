import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { qualityOf } from '@/modules/utils/items'
import { all } from '@/modules/utils/shapes'
import { FarmCropTableData, FarmLandTableData } from '@/staticdata/minigames'
import type { VOFarmLandData } from './vo/VOFarmControl'

export const rowOf = ({ farmlandID }: VOFarmLandData): FarmLandTableData =>
  FarmLandTableData.getData(farmlandID)!

export function stateOf(land: VOFarmLandData) {
  const { conditionMaxScore, isLock } = rowOf(land)
  if (land.isHaveCrops) return land.prizeNum ? 'ripe' : 'growing'
  if (MeControl.getInstance().voRole.maxScore < conditionMaxScore) return 'locked'
  return isLock && !land.isRechargeLock ? 'to lease' : 'empty'
}

export const bears = ({ cropQuality }: FarmLandTableData, crop: number): boolean =>
  cropQuality.includes(qualityOf(crop))

/** The crops of which the player has seeds. */
export const cropsToPlant = (): number[] =>
  all(FarmCropTableData)
    .map(({ id }) => id)
    .filter(id => VOItemControl.getInstance().getCountByStaticId(id))
