import { ExpressionPlayer } from '@/common/render/ExpressionPlayer'
import { hasDetails, type InfoWays, infoWays, showCard, showDetails } from '@/modules/item_datas/itemInfo'
import { ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { go } from '@/modules/utils/go'
import { settingText } from '@/modules/utils/setting'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import type { UIObject } from '@/uikit/UIObject'

const titleOf = (id: number): string => (id === ItemId.doubleMedalCard ? settingText('viewalert_31') : '')

/** A cell tells of more items than the bag does. */
const cellWays: InfoWays = {
  ...infoWays,
  [ItemType.ordinary]: item => hasDetails(item) && showDetails(item),
  [ItemType.rune]: showDetails,
  [ItemType.runeStone]: showDetails,
  [ItemType.heroSkin]: skin => go.heroSkin(skin),
  [ItemType.timedCard]: card => showCard(card, titleOf(card.id)),
}

/** Whether a tap on its cell would tell anything: of gold there is nothing to tell. */
export const tellsMore = (item: VOItemBase): boolean =>
  item.isReal() && (item.baseData.type !== ItemType.ordinary || hasDetails(item))

/** What a tap on a cell does: opens the information that fits its item. An emote plays in its `stage`. */
export function tapCell(item: VOItemBase, stage: UIObject): void {
  if (!item.isReal()) return
  const expression = item.baseData.type === ItemType.expression && ItemExpressionTableData.getData(item.id)
  if (expression) ExpressionPlayer.getInstance().playAnimationSprite(stage, expression)
  else cellWays[item.baseData.type]?.(item)
}
