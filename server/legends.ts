import { ItemType } from '@/modules/item_datas/itemKinds'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { rowOf } from './tables'

/** Whether this is a hero in use, of one of these qualities. */
export function isHeroOf(qualities: readonly number[], id: number): boolean {
  const row = rowOf(ItemTableData, id)
  return (
    row?.type === ItemType.hero &&
    qualities.includes(row.quality) &&
    !!rowOf(ItemHeroTableData, id)?.startUsing
  )
}
