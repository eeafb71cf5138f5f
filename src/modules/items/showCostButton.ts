import type { UI_ButtonExchange } from '@/guicode/viewuicode/basic_component'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { ownedOf } from '@/modules/utils/owned'

/** The price turns red when it can't be paid. */
export function showCostButton(button: UI_ButtonExchange, price: Drop): void {
  const held = ownedOf(price)
  button.icon = VODropItemControl.getInstance().getVoItemByDropItem(price)?.getIcon(true) ?? ''
  button.m_txt_enough.text = button.m_txt_lack.text = price.dropNum
  button.c_lack.pageIf('lacking', held < price.dropNum)
}
