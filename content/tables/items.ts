import { ItemEffectTableData, ItemTableData, VirtualItemTableData } from '../../src/staticdata/items'
import { goods } from '../allGoods'
import { headFrames, itemIcon, virtualGoods, virtualIcon } from '../items'
import { rows } from '../rows'
import type { WordKey } from '../words'

export const items = rows(
  ItemTableData,
  [...goods, ...headFrames].map(({ drawing: _, opensPrizes: __, ...row }) => ({
    name_word: `item_name_${row.id}` as WordKey,
    source_word: `item_source_${row.id}` as WordKey,
    ...row,
    icon: itemIcon(row.id),
    icon_small: itemIcon(row.id),
  })),
)

export const virtualItems = rows(
  VirtualItemTableData,
  virtualGoods.map(({ id }) => ({
    id,
    name_word: `virtual_item_name_${id}` as const,
    icon: virtualIcon(id),
    icon_small: virtualIcon(id),
  })),
)

/** The double-medal card adds as many medals as were won. */
export const effects = rows(ItemEffectTableData, [
  { id: 31, effectType: 1, effectDropType: 3, effectDropMul: 1 },
])
