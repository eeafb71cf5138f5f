import { Point } from '@/engine/Point'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import { DropType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import type { UIObject } from '@/uikit/UIObject'

/** Where a reward lands, and what shows its new amount then. */
export interface Counter {
  readonly target: UIObject | undefined
  landed(): void
}

/** Each gives the counter of the rewards that it holds. Features add those of their own screens. */
export const counters: ((item: VOItemBase) => Counter | undefined)[] = [ofTopBar]

function ofTopBar({ id, isVirtualItem }: VOItemBase): Counter | undefined {
  const bar = HomeTopBarControl.getInstance()
  const cup = bar.getUIItemCup()
  if (isVirtualItem && id === DropType.score)
    return { target: cup?.m_loader_cup, landed: () => bar.updateScore() }
  if (isVirtualItem && id === DropType.experience)
    return { target: cup?.m_itemLv, landed: () => bar.updateExp() }
  const slot = isVirtualItem ? -1 : bar.shownItems.indexOf(id)
  if (slot === 0) return { target: bar.getUIItemGold()?.m_loader_icon, landed: () => bar.udpateGold() }
  return slot === 1
    ? { target: bar.getUIItemDiamond()?.m_loader_icon, landed: () => bar.udpateDiamond() }
    : undefined
}

function isSeen(object: UIObject | undefined): boolean {
  let top = object
  while (top?.visible && top.parent) top = top.parent
  return !!top?.visible && !!top.displayObject.parent
}

/** The counter of a reward, if one is on the screen. */
export const counterOf = (item: VOItemBase): Counter | undefined =>
  counters.map(find => find(item)).find(counter => isSeen(counter?.target))

/** In stage coordinates. */
export const middleOf = (object: UIObject): Point =>
  object.displayObject.localToGlobal(new Point(object.width / 2, object.height / 2))

/** Where an object has to stand in its parent, so that its middle is at a point of the stage. */
export function placeAround(object: UIObject, { x, y }: Point): Point {
  const local = object.displayObject.parent!.globalToLocal(new Point(x, y))
  return local.set(local.x - object.width / 2, local.y - object.height / 2)
}
