import type { UI_ItemBraveTreasureDraw } from '@/guicode/viewuicode/activity_brave_treasure'
import { countText } from '@/modules/items/ItemGoods'
import { type PrizeGroup, tellOfGroup } from './groups'

export function showGroup(cell: UI_ItemBraveTreasureDraw, group: PrizeGroup): void {
  const row = group.tabledata
  cell.c_isGrand.pageIf('grand', row.isGrand)
  cell.m_loader_icon.url = row.groupIcon
  cell.m_txt_num.text = row.dropItem.dropNum ? countText(row.dropItem.dropNum) : ''
  cell.setClick(cell, () => tellOfGroup(group, cell))
}
