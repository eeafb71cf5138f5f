import type { UI_ButtonCost } from '@/guicode/viewuicode/basic_component'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'

export const ownedOf = ({ dropID, dropType }: Drop): number =>
  VOItemControl.getInstance().getCountByStaticId(dropID, dropType)

export const iconOf = (drop: Drop): string =>
  VODropItemControl.getInstance().getVoItemByDropItem(drop)?.getIcon(true) ?? ''

/** A price on its button, in red while it can't be paid. */
export function showCost(button: UI_ButtonCost, cost: Drop | undefined): void {
  button.icon = cost ? iconOf(cost) : ''
  button.title = button.m_txt_num_red.text = String(cost?.dropNum ?? 0)
  button.c_show_num.pageIf('lacking', cost && ownedOf(cost) < cost.dropNum)
}

/** How much the player has of a currency, in an `ItemMoney` or the like. */
export function showPurse(icon: { url: string }, count: { text: string }, currency: Drop | undefined): void {
  icon.url = currency ? iconOf(currency) : ''
  count.text = currency ? String(ownedOf(currency)) : ''
}
