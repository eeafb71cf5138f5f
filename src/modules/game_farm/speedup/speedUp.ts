import { secondsUntil } from '@/common/time/serverClock'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { hint } from '@/modules/hint/hint'
import { DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { SendFarm } from '@/modules/protocol/farm'
import { qualityOf } from '@/modules/utils/items'
import { setting } from '@/modules/utils/setting'
import { DropItem } from '@/staticdata/cells'
import { FarmCropTableData } from '@/staticdata/minigames'
import { diamondsToSpeedUp, isSpedUpByVideo, mayShareToSpeedUp } from '../speedUpRules'
import type { VOFarmLandData } from '../vo/VOFarmControl'
import { FarmSpeedUpControl } from './FarmSpeedUpControl'

const secondsLeftOn = (land: VOFarmLandData): number => secondsUntil(land.nextPrizeAt)

/** How the land can be sped up for nothing right now. */
export function freeSpeedUpOf(land: VOFarmLandData): 'video' | 'share' | undefined {
  const crop = FarmCropTableData.getData(land.itemID)
  if (!crop || !land.nextPrizeAt) return undefined
  const hasVideos = land.dayADNum < setting('farm_fast_ad_maxnum')
  if (crop.notFast) return isSpedUpByVideo(crop) && hasVideos ? 'video' : undefined
  const freeTime = PageGlobals.get__isForbidSharing() ? 0 : setting('farm_fast_prize_free_time')
  const quality = qualityOf(crop.id)
  return mayShareToSpeedUp(quality, secondsLeftOn(land), freeTime) ? 'share' : undefined
}

export const maySpeedUp = (land: VOFarmLandData): boolean =>
  !FarmCropTableData.getData(land.itemID)?.notFast || !!freeSpeedUpOf(land)

export function speedUp(land: VOFarmLandData): void {
  const free = freeSpeedUpOf(land)
  if (free) FarmSpeedUpControl.getInstance().openFarmSpeedUpAD(land, free)
  else if (!maySpeedUp(land)) hint('farm_speed_up_ad_overy')
  else offerForDiamonds(land)
}

function offerForDiamonds(land: VOFarmLandData): void {
  const price = diamondsToSpeedUp(secondsLeftOn(land), setting('farm_fast_prize_unit_time'))
  const cost = DropItem.create(`${DropType.item},${ItemId.diamond},${price}`)
  AlertControl.getInstance().alertTextAndBtnCost(word('farm_speed_get_reward', price), cost, () => {
    // The prize may have ripened while the player read this; the next one costs more.
    if (secondsLeftOn(land)) SendFarm.__cs__p_role_farmfastprize({ farmlandID: land.farmlandID })
  })
}
