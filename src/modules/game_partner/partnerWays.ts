import { onDemand } from '@/common/subloading/onDemand'
import { ItemCompanionSceneTableData } from '@/staticdata/fashion'

const withExplore = onDemand(() => import('./PartnerExploreControl'))
const withLevels = onDemand(() => import('./PartnerUpgradeInfoControl'))

/** The partners of a scene; of the first one, unless another is named. */
export const openPartners = (
  sceneID = Object.values(ItemCompanionSceneTableData.parseAllData())[0]?.id,
): void => withExplore(({ PartnerExploreControl }) => PartnerExploreControl.getInstance().openScene(sceneID))

export const openPartnerLevels = (id: number): void =>
  withLevels(({ PartnerUpgradeInfoControl }) => PartnerUpgradeInfoControl.getInstance().openScene(id))
