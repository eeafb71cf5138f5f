import { type Drop, DropType, ItemType } from '@/modules/item_datas/itemKinds'
import type { ActivityLayerPosLuckDrawChooseBoxTableData } from '@/staticdata/activityLayers'
import type { ItemTableData } from '@/staticdata/items'

/** What a star box offers, of all items. The server asks this too. */
export function getSelectPool(
  { heroQuality, excludeItems, extChoise }: ActivityLayerPosLuckDrawChooseBoxTableData,
  items: readonly ItemTableData[],
): Drop[] {
  const heroes = items.filter(
    ({ id, type, quality }) =>
      type === ItemType.hero && heroQuality.includes(quality) && !excludeItems.includes(id),
  )
  return [...extChoise, ...heroes.map(({ id }) => ({ dropType: DropType.item, dropID: id, dropNum: 1 }))]
}
