import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ItemHeadFrameTableData, ItemHeadTableData } from '@/staticdata/fashion'
import { ItemMapSkinTableData } from '@/staticdata/looks'
import { sumOf } from '@/utils/sumOf'

export interface BonusRow {
  readonly id: number
  readonly allAttr: readonly { readonly value: number }[]
}

/** In percent of critical damage. */
export const bonusOf = ({ allAttr }: BonusRow): number => (allAttr[0]?.value ?? 0) / 100

/** Every look that the player owns counts, worn or not. */
const ownedBonus = (table: { parseAllData(): Readonly<Record<string, BonusRow>> }) => (): number =>
  sumOf(
    Object.values(table.parseAllData()).filter(({ id }) => VOItemControl.getInstance().getItemByStaticId(id)),
    row => bonusOf(row),
  )

export const headBonus = ownedBonus(ItemHeadTableData)
export const frameBonus = ownedBonus(ItemHeadFrameTableData)
export const mapSkinBonus = ownedBonus(ItemMapSkinTableData)
