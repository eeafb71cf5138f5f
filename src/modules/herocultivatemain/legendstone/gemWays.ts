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

/** A gem that isn't the bag's own is only looked at, unless the player is out to get it. */
export const openLegendGem = (gem: RealItem, isWanted = false): void =>
  withUpgrade(({ LegendStoneUpgradeControl }) =>
    LegendStoneUpgradeControl.getInstance().openScene(gem, isWanted),
  )
