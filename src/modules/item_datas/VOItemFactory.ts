import { PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { ItemTableData } from '@/staticdata/items'
import { LogUtils } from '@/utils/LogUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'
import { ItemType } from './itemKinds'
import { VOHeroEquip } from './VOHeroEquip'
import { VOHeroSkin } from './VOHeroSkin'
import { type RealItem, VOItemBase } from './VOItemBase'
import { VOItemHero } from './VOItemHero'
import { VOItemPartner } from './VOItemPartner'
import { VOItemRune } from './VOItemRune'
import { VOItemWeapon } from './VOItemWeapon'

/** By item type. Made at their first use: the classes know the factory too. */
const pools = single(
  () =>
    new Map<number, ObjectPoolItemUtils<VOItemBase>>([
      [ItemType.hero, new ObjectPoolItemUtils(VOItemHero)],
      [ItemType.heroSkin, new ObjectPoolItemUtils(VOHeroSkin)],
      [ItemType.weapon, new ObjectPoolItemUtils(VOItemWeapon)],
      [ItemType.partner, new ObjectPoolItemUtils(VOItemPartner)],
      [ItemType.heroEquip, new ObjectPoolItemUtils(VOHeroEquip)],
      [ItemType.runeStone, new ObjectPoolItemUtils(VOItemRune)],
    ]),
)

/** Lists make many of these at a time, and give them back. */
const RECYCLED: readonly number[] = [ItemType.hero, ItemType.weapon, ItemType.runeStone]

/** Makes items, each of the class that its type calls for. They belong to whoever asked. */
export class VOItemFactory {
  /** Nothing, and logged, for an id that the item table lacks. */
  static createItemDataBy(
    id: number,
    isVirtual?: false,
    count?: number,
    level?: number,
    star?: number,
  ): RealItem | undefined
  static createItemDataBy(id: number, isVirtual: true, count?: number): VOItemBase
  static createItemDataBy(id: number, isVirtual = false, count = 1, level = 1, star = 1) {
    const record = VOItemFactory.createServerData(id, count, isVirtual, level, star)
    if (!isVirtual) return VOItemFactory.createByRecord(record)
    const item = new VOItemBase()
    item.initVirtualData(id)
    item.updateServerData(record)
    return item
  }

  /** Nothing for an id that is no hero's. */
  static createHero(id: number, level = 1, skinGroup = 0): VOItemHero | undefined {
    const hero = VOItemFactory.createItemDataBy(id, false, 1, level)
    if (!(hero instanceof VOItemHero)) return undefined
    hero.m_heroSkinGroupId = skinGroup
    return hero
  }

  static createByRecord(record: PTCL_T_Role_ItemData): RealItem | undefined {
    const row = ItemTableData.getData(record.itemID)
    if (!row) return void LogUtils.warn('ItemTableData表缺少id', record.itemID)
    const item = pools().get(row.type)?.getObj() ?? new VOItemBase()
    item.updateItemId(record.itemID)
    item.updateServerData(record)
    return item as RealItem
  }

  /** The record of a stack that nobody holds. */
  static createServerData(
    itemID: number,
    itemNum: number,
    _isVirtual = false,
    itemLevel = 1,
    itemStar = 1,
  ): PTCL_T_Role_ItemData {
    return Object.assign(new PTCL_T_Role_ItemData(), { itemID, itemNum, itemLevel, itemStar })
  }

  /** For items that were made to be shown. One of the bag's own, which has a unique id, stays as it is. */
  static voItemToPool(item: VOItemBase): void {
    const type = item.baseData?.type ?? 0
    if (RECYCLED.includes(type) && item.serverData.uuid.isZero()) pools().get(type)?.putObj(item)
  }
}
