import type { UI_ItemAttr } from '@/guicode/viewuicode/basic_component'
import type { AttributeLine } from './vos/heroAttributes'

export function showAttribute(row: UI_ItemAttr, { icon, name, value, next }: AttributeLine): void {
  row.m_loader_icon.url = icon
  row.m_txt_info.text = name
  row.m_txt_value.text = value
  row.m_txt_value_1.text = next
  row.c_has_add.pageIf('gain marked', next)
}
