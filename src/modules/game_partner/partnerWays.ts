import { onDemand } from '@/common/subloading/onDemand'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { qualityOf } from '@/modules/utils/items'
import { all } from '@/modules/utils/shapes'
import { ItemCompanionSceneTableData } from '@/staticdata/fashion'
import { carriedOf } from './carried'

const withExplore = onDemand(() => import('./PartnerExploreControl'))
const withLevels = onDemand(() => import('./PartnerUpgradeInfoControl'))

const byQuality = ({ id }: { readonly id: number }): number => qualityOf(id)

export const currentPartner = () =>
  carriedOf(VOItemControl.getInstance().getItemsByType(ItemType.partner), byQuality)

/** Who comes along in place of this partner, even if the player has it. */
export function betterThan(id: number) {
  const carried = currentPartner()
  return carried && carriedOf([{ id }, carried], byQuality)?.id !== id ? carried : undefined
}

export const firstScene = (): number => all(ItemCompanionSceneTableData)[0]?.id ?? 0

export const arePartnersOpen = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.partners)

/** Tells a player who has to wait for them. */
export const hasPartners = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FunctionId.partners)

export function openPartners(): void {
  if (hasPartners())
    withExplore(({ PartnerExploreControl }) => PartnerExploreControl.getInstance().openScene(firstScene()))
}

export const openPartnerLevels = (id: number): void =>
  withLevels(({ PartnerUpgradeInfoControl }) => PartnerUpgradeInfoControl.getInstance().openScene(id))
