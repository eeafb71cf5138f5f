import type { UI_ButtonCost } from '@/guicode/viewuicode/basic_component'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { tapCell } from '@/modules/items/cellTap'
import { holds, ownedOf } from '@/modules/utils/owned'
import type { LoaderBase } from '@/uikit/LoaderBase'
import type { TextField } from '@/uikit/TextField'

export const iconOf = (drop: Drop): string =>
  VODropItemControl.getInstance().getVoItemByDropItem(drop)?.getIcon(true) ?? ''

/** A price on its button, in red while it can't be paid. */
export function showCost(button: UI_ButtonCost, cost: Drop | undefined): void {
  button.icon = cost ? iconOf(cost) : ''
  button.title = button.m_txt_num_red.text = cost?.dropNum ?? 0
  button.c_show_num.pageIf('lacking', cost && !holds(cost))
}

/** Icon and number are smaller than a finger, which may miss them by so much. */
const REACH = 12

/** How much the player has of a currency. A tap tells where more of it comes from. */
export function showPurse(icon: LoaderBase, count: TextField, currency: Drop | undefined): void {
  const item = currency && VODropItemControl.getInstance().getVoItemByDropItem(currency)
  icon.url = item?.getIcon(true) ?? ''
  count.text = currency ? ownedOf(currency) : ''
  for (const part of [icon, count]) {
    const { displayObject: sprite } = part.setClick(icon, () => item && tapCell(item, icon))
    // The number may still grow.
    sprite.hitArea = {
      contains: (x, y) => Math.min(x, y, part.width - x, part.height - y) >= -REACH,
    }
  }
}
