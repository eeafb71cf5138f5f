import { DropTableDataUtils, shownDrops } from '@/modules/utils/drops'
import { DropTableData, ItemChooseBoxTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { type Drop, DropType } from './itemKinds'
import type { VOItemBase } from './VOItemBase'
import { VOItemFactory } from './VOItemFactory'

const NAMING_ITEMS: readonly number[] = [DropType.item, DropType.booty, DropType.hero]

/** Makes new items of what tables and replies name as drops. Lists leave out what the item table lacks. */
export class VODropItemControl {
  static readonly getInstance = single(() => new VODropItemControl())

  getVoItemByDropItem({ dropType, dropID, dropNum }: Drop): VOItemBase | undefined {
    return dropType === DropType.item
      ? VOItemFactory.createItemDataBy(dropID, false, dropNum)
      : VOItemFactory.createItemDataBy(dropType, true, dropNum)
  }

  getVecVoitemBaseByVecDropItem(drops: readonly Drop[]): VOItemBase[] {
    return drops.flatMap(drop => this.getVoItemByDropItem(drop) ?? [])
  }

  getVOItemArrayByRewardItem(rewards: readonly Drop[]): VOItemBase[] {
    return this.getVecVoitemBaseByVecDropItem(rewards)
  }

  /** One of what a type and an id name, also for the types of booty and previews. */
  dropTypeTransformVOItem(type: number, dropID: number): VOItemBase | undefined {
    const dropType = NAMING_ITEMS.includes(type) ? DropType.item : type
    return this.getVoItemByDropItem({ dropType, dropID, dropNum: 1 })
  }

  /** The item that stands for a cost. Costs of other types name it too, or else bear its number. */
  dropTypeTransformItemId(dropType: number, id: number): number {
    return NAMING_ITEMS.includes(dropType) ? id : id || dropType
  }

  /** What a drop shows first, in the number that it shows. */
  getFirstOneVOItemBaseListByDropId(dropId: number): VOItemBase | undefined {
    const row = DropTableData.getData(dropId)
    const rows = row ? [row, ...row.dropgroup.flatMap(id => DropTableData.getData(id) ?? [])] : []
    const first = rows.find(({ showNum, showType }) => showNum && showType.itemId)
    if (!first) return this.getShowDropItemListById(dropId)[0]
    const count = Number.parseInt(DropTableDataUtils.getDropNumByID(first.id), 10) || 0
    return VOItemFactory.createItemDataBy(first.showType.itemId, false, count)
  }

  getShowDropItemListById(dropId: number): VOItemBase[] {
    return this.getVecVoitemBaseByVecDropItem(shownDrops(dropId))
  }

  /** What a box offers to choose from. */
  getVecVoitemBaseByVecItemChooseBoxInfo(boxId: number): VOItemBase[] {
    return this.getVecVoitemBaseByVecDropItem(ItemChooseBoxTableData.getData(boxId)?.boxInfo ?? [])
  }
}
