import { word } from '@/globals/word'
import {
  UI_ItemCompensateRow,
  UI_ItemCompensateRowOne,
  type UI_ItemWaitChest,
} from '@/guicode/viewuicode/game_items'
import { ItemType } from '@/modules/item_datas/itemKinds'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { countText } from '@/modules/items/ItemGoods'
import { ItemBoxTableData, ItemChooseBoxTableData, ItemTableData } from '@/staticdata/items'
import { RowState, type VoCompensateShowItem } from './vos/VoCompensateShowItem'
import { WaitingBoxes } from './vos/WaitingBoxes'

// The rows of the lists below the rewards.

export const compensationKind = (_index: number, line: VoCompensateShowItem): string =>
  line.m_itemName.length > 1 || line.m_chooseIndex ? UI_ItemCompensateRow.url : UI_ItemCompensateRowOne.url

export function showCompensation(
  _index: number,
  row: UI_ItemCompensateRow | UI_ItemCompensateRowOne,
  line: VoCompensateShowItem,
): void {
  const names = line.m_itemName.join('  ')
  const given = line.m_show_state === RowState.item ? ItemTableData.getData(line.m_typeID) : undefined
  row.m_loader_icon.url = given?.icon_small ?? ''
  row.m_txt_value.text = line.m_typeIDCount
  if (row instanceof UI_ItemCompensateRowOne) {
    row.m_txt_name.text = word('UI_describe_46_1', names)
    return
  }
  row.c_show.selectedIndex = line.m_show_state
  row.m_txt_expression_name.text = names
  row.m_txt_rep.text = line.m_rep
  row.m_txt_partner.text = word('item_partner_compensate_text')
}

export function showChest(_index: number, row: UI_ItemWaitChest, chest: RealItem): void {
  const table = chest.baseData.type === ItemType.chest ? ItemBoxTableData : ItemChooseBoxTableData
  const nameUrl = table.getData<{ nameUrl: string }>(chest.id)?.nameUrl ?? ''
  row.m_loader_icon.url = chest.getIcon()
  row.m_loader_name.url = nameUrl
  row.m_txt_name.text = chest.getName()
  row.m_txt_name.visible = !nameUrl
  const count = WaitingBoxes.getInstance().countOf(chest)
  row.m_txt_num.text = countText(count)
  row.c_moreNum.pageIf('several', count > 1)
}
