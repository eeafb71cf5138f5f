import { onDemand } from '@/common/subloading/onDemand'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ItemCompanionSceneTableData } from '@/staticdata/fashion'
import { carriedOf } from './carried'

const withExplore = onDemand(() => import('./PartnerExploreControl'))
const withLevels = onDemand(() => import('./PartnerUpgradeInfoControl'))

export const currentPartner = () =>
  carriedOf(VOItemControl.getInstance().getItemsByType(ItemType.partner), ({ baseData }) => baseData.quality)

export const firstScene = (): number => Object.values(ItemCompanionSceneTableData.parseAllData())[0]?.id ?? 0

export const openPartners = (): void =>
  withExplore(({ PartnerExploreControl }) => PartnerExploreControl.getInstance().openScene(firstScene()))

export const openPartnerLevels = (id: number): void =>
  withLevels(({ PartnerUpgradeInfoControl }) => PartnerUpgradeInfoControl.getInstance().openScene(id))
