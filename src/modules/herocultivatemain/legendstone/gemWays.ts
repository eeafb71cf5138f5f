import { onDemand } from '@/common/subloading/onDemand'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { MeControl } from '@/modules/me_data/MeControl'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { MonthCardPrivilegeTableData } from '@/staticdata/shop'
import { rowsOf } from '../../utils/shapes'

export const LEGEND_GEMS = 1048
/** The shop's row that draws gems. */
export const GEM_DRAW = 36

const privileges = rowsOf(MonthCardPrivilegeTableData)
const withUpgrade = onDemand(() => import('./LegendStoneUpgradeControl'))
export const withGemResult = onDemand(() => import('./LegendStoneResultControl'))

/** The lifetime card opens them early. */
export const areGemsOpen = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(LEGEND_GEMS) ||
  (!!MeControl.getInstance().voRole.lifeTimeCard && privileges().some(({ legendGemOpen }) => legendGemOpen))

/** With which they open for everybody. */
export const trophiesForGems = (): number =>
  NewOpenFunctionControl.getInstance().getConfigTable(LEGEND_GEMS)?.maxScore ?? 0

/** Why the player looks at a gem that isn't the bag's own: to get it, or since it fights in their team. */
export type GemLook = 'wanted' | 'worn'

export const openLegendGem = (gem: RealItem, look?: GemLook): void =>
  withUpgrade(({ LegendStoneUpgradeControl }) => LegendStoneUpgradeControl.getInstance().openScene(gem, look))
