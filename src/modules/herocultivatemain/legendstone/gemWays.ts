import { onDemand } from '@/common/subloading/onDemand'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { game } from '@/modules/utils/game'
import { MonthCardPrivilegeTableData } from '@/staticdata/shop'
import { rowsOf } from '../../utils/shapes'

const privileges = rowsOf(MonthCardPrivilegeTableData)
export const withGemPage = onDemand(() => import('./LegendStoneUpgradeControl'))

const hasCardForGems = (): boolean =>
  !!MeControl.getInstance().voRole.lifeTimeCard && privileges().some(({ legendGemOpen }) => legendGemOpen)

/**
 * The lifetime card opens them early. Where it can't be bought, nobody has to wait for it; who wears one since then keeps
 * them on a device that sells the card.
 */
export function areGemsOpen(): boolean {
  const functions = NewOpenFunctionControl.getInstance()
  return (
    functions.checkIsOpenBuildingOpenState(FunctionId.legendGems) ||
    hasCardForGems() ||
    !!VOItemControl.getInstance().currentBattleArrayGem ||
    (!game.mayRecharge() && functions.checkShow(FunctionId.legendGems))
  )
}

/** With which they open for everybody. */
export const trophiesForGems = (): number =>
  NewOpenFunctionControl.getInstance().getConfigTable(FunctionId.legendGems)?.maxScore ?? 0

/** Why the player looks at a gem that isn't the bag's own: to get it, or since it fights in their team. */
export type GemLook = 'wanted' | 'worn'

export const openLegendGem = (gem: RealItem, look?: GemLook): void =>
  withGemPage(({ LegendStoneUpgradeControl }) => LegendStoneUpgradeControl.getInstance().openScene(gem, look))

/** One of a ranking or a battle log. The player's own is the bag's, so its page tells what is in effect. */
export const toldGem = (isOwn: boolean, id: number, level: number, star: number): RealItem | undefined =>
  (isOwn && VOItemControl.getInstance().getItemByStaticId(id)) ||
  VOItemFactory.createItemDataBy(id, false, 1, level, star)
