import { onDemand } from '@/common/subloading/onDemand'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { all } from '@/modules/utils/shapes'
import { ItemDustSynthesisClientTableData } from '@/staticdata/items'
import { dustFromCoarser, spareShards } from './trades'

const withTrades = onDemand(() => import('./LegendStoneTradeControl'))
const openTrades = (kind: 'resolve' | 'synth') => (): void =>
  withTrades(({ LegendStoneTradeControl }) => LegendStoneTradeControl.getInstance().openScene(kind))

const dustOfShards = (): Drop[] =>
  spareShards().flatMap(({ row, times }) =>
    row.exchangeItem.map(drop => ({ ...drop, dropNum: drop.dropNum * times })),
  )
const finerDust = (): Drop[] =>
  all(ItemDustSynthesisClientTableData).map(({ id }) => ({
    dropType: DropType.item,
    dropID: id,
    dropNum: dustFromCoarser(id),
  }))

export const plugIn = (): void =>
  void prizePlaces.push(
    { prizes: dustOfShards, open: openTrades('resolve'), isTrade: true },
    { prizes: finerDust, open: openTrades('synth'), isTrade: true },
  )
