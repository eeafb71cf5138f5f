import { ItemType } from '@/modules/item_datas/itemKinds'
import { ItemTableData } from '@/staticdata/items'

export function isPerpetualSkin(itemID: number): boolean {
  const row = ItemTableData.getData(itemID)
  return row?.type === ItemType.heroSkin && !row.expiryTime
}
