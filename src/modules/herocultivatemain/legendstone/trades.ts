import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MOST_EXCHANGES_AT_ONCE } from '@/modules/mall/exchangeRules'
import { ItemLegendGemTableDataUtils as gems } from '@/modules/utils/gems'
import { ownedOf } from '@/modules/utils/owned'
import { all } from '@/modules/utils/shapes'
import { ExchangeGroupTableData, ExchangeTableData } from '@/staticdata/events'
import type { ItemLegendGemTableData } from '@/staticdata/gems'
import { ItemDustSynthesisClientTableData } from '@/staticdata/items'
import { SHARD_TRADES } from './gemRights'
import { VOItemLegendGemData } from './vos/VOItemLegendGemData'

const DUSTS_AT_ONCE = 10

/** An exchange, and how often one tap makes it. */
interface Trade {
  readonly row: ExchangeTableData
  readonly times: number
}

const bag = () => VOItemControl.getInstance()
const rowsOf = (ids: readonly number[]) => ids.flatMap(id => ExchangeTableData.getData(id) ?? [])

/** The shards that a gem still takes: for itself, and for the stars that it lacks. */
function shardsNeeded({ id, fragmentId, composeNeed }: ItemLegendGemTableData): number {
  const gem = bag().getItemByStaticId(id)
  const first = gem?.serverData.star ?? 1
  const stars = Array.from({ length: (gems.maxStarObj[id] ?? 1) - first }, (_, at) =>
    gems.getGemDataByStar(id, first + at)?.cost.find(({ dropID }) => dropID === fragmentId),
  )
  return stars.reduce((sum, cost) => sum + (cost?.dropNum ?? 0), gem ? 0 : composeNeed)
}

/** All shards that no gem needs any more. */
export function spareShards(): Trade[] {
  const trades = rowsOf(ExchangeGroupTableData.getData(SHARD_TRADES)?.exchangeIDs ?? [])
  return gems.allGem.flatMap(gem => {
    const spare = bag().getCountByStaticId(gem.fragmentId) - shardsNeeded(gem)
    const row = trades.find(({ commonCost: [cost] }) => cost.dropID === gem.fragmentId)
    return row && spare > 0 ? { row, times: Math.min(spare, MOST_EXCHANGES_AT_ONCE) } : []
  })
}

/** What the next levels of the player's gems take of a dust, one by one. */
const dustTaken = (dustID: number): number[] =>
  gems.allGem.flatMap(({ id }) => {
    const gem = bag().getItemByStaticId(id)
    const cost = gem && new VOItemLegendGemData(gem).levelCost
    return cost?.dropID === dustID ? cost.dropNum : []
  })

/** How much finer dust one tap should make: what the gem lacks that will have its next level first. */
function finerWanted(coarse: Drop, fine: Drop): number {
  const held = ownedOf(fine)
  const lacks = dustTaken(fine.dropID).flatMap(need => (need > held ? need - held : []))
  if (lacks.length) return Math.min(...lacks)
  // There is no way back, and levels that can be had now take the coarser kind.
  return dustTaken(coarse.dropID).length ? 1 : DUSTS_AT_ONCE
}

/** Dust that combines into the next finer kind. */
export const dusts = (): Trade[] =>
  rowsOf(all(ItemDustSynthesisClientTableData).flatMap(({ synID }) => synID)).map(row => {
    const [coarse] = row.commonCost
    const payable = Math.floor(ownedOf(coarse) / coarse.dropNum)
    return { row, times: Math.max(1, Math.min(finerWanted(coarse, row.exchangeItem[0]), payable)) }
  })

/** How much of a dust the player's coarser dust makes. */
export function dustFromCoarser(dustID: number): number {
  const [row] = rowsOf(ItemDustSynthesisClientTableData.getData(dustID)?.synID ?? [])
  if (!row) return 0
  const [coarse] = row.commonCost
  return Math.floor((ownedOf(coarse) + dustFromCoarser(coarse.dropID)) / coarse.dropNum)
}
