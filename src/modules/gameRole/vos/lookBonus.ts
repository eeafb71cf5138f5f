import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ItemHeadFrameTableData, ItemHeadTableData } from '@/staticdata/fashion'
import { ItemMapSkinTableData } from '@/staticdata/looks'

export interface BonusRow {
  readonly id: number
  readonly allAttr: readonly { readonly value: number }[]
}

/** In percent of critical damage. */
export const bonusOf = ({ allAttr }: BonusRow): number => (allAttr[0]?.value ?? 0) / 100

/** Every look that the player owns counts, worn or not. */
const ownedBonus = (table: { parseAllData(): Readonly<Record<string, BonusRow>> }) => (): number =>
  Object.values(table.parseAllData())
    .filter(({ id }) => VOItemControl.getInstance().getItemByStaticId(id))
    .reduce((sum, row) => sum + bonusOf(row), 0)

export const headBonus = ownedBonus(ItemHeadTableData)
export const frameBonus = ownedBonus(ItemHeadFrameTableData)
export const mapSkinBonus = ownedBonus(ItemMapSkinTableData)
