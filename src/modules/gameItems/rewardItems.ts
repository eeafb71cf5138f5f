import { ItemType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { VOItemSortHelper } from '@/modules/item_datas/VOItemSortHelper'
import { ItemBoxTableData } from '@/staticdata/items'

// Which cells the reward pop-up makes of a list of items.

/** Whether it waits in the bag to be opened, and is not shown as a reward. */
export function isWaitingBox({ id, baseData }: VOItemBase): boolean {
  if (baseData?.type === ItemType.chest) return ItemBoxTableData.getData(id)?.auto === false
  return baseData?.type === ItemType.randomChest
}

/** Every rune has a cell of its own. */
export function cellsOf(item: VOItemBase): VOItemBase[] {
  if (!item.isReal()) return [item]
  if (isWaitingBox(item)) return []
  if (item.baseData.type !== ItemType.rune || item.count <= 1) return [item]
  return Array.from({ length: item.count }, () => VOItemFactory.createItemDataBy(item.id)!)
}

const MATERIALS: readonly (number | undefined)[] = [ItemType.ordinary, ItemType.equipMaterial]

/** The best first, with heroes before their equals. Amounts of the same currency or material share a cell. */
export function sortList(items: readonly VOItemBase[]): VOItemBase[] {
  const cells: VOItemBase[] = []
  for (const item of items) {
    const addsUp = item.isVirtualItem || MATERIALS.includes(item.baseData?.type)
    const at = addsUp
      ? cells.findIndex(({ id, baseData }) => id === item.id && baseData === item.baseData)
      : -1
    if (at < 0) cells.push(item)
    else cells[at] = more(cells[at], item.count)
  }
  return VOItemSortHelper.sorted(cells, ({ baseData }) => [
    baseData?.quality ?? 0,
    baseData?.type === ItemType.hero,
  ])
}

/** A new item: the given ones may be the bag's own. */
function more({ id, count, isVirtualItem, identifying }: VOItemBase, added: number): VOItemBase {
  const sum = isVirtualItem
    ? VOItemFactory.createItemDataBy(id, true, count + added)
    : VOItemFactory.createItemDataBy(id, false, count + added)!
  sum.identifying = identifying
  return sum
}
