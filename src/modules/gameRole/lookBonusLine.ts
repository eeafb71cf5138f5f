import { word } from '@/globals/word'
import { ItemHeadFrameTableData, ItemHeadTableData } from '@/staticdata/fashion'
import { ItemMapSkinTableData } from '@/staticdata/looks'
import { bonusOf } from './vos/lookBonus'

/** Heads, frames and boards may add to the heroes' strength. Nothing of other items. */
export function lookBonusLine({ id }: { readonly id: number }): string {
  const row =
    ItemHeadTableData.getData(id) ?? ItemHeadFrameTableData.getData(id) ?? ItemMapSkinTableData.getData(id)
  const bonus = row && bonusOf(row)
  return bonus ? `${word('UI_describe_44')}+${bonus}%` : ''
}
