import { ElfItem, ShopType } from '../../src/modules/activity_anniversary_elfshop/elfShopKinds'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import {
  ActivityRandShopLevelTableData,
  ActivityRandShopPrizeTableData,
  ActivityRandShopTableData,
  ActivityRandShopTypeTableData,
} from '../../src/staticdata/activityLayers'
import { apples, elfShop, magic } from '../elfShop'
import { Chest, diamonds, gold, rainbows, scrolls, stones } from '../prizes'
import { item, rows } from '../rows'

const { recommended, normal } = ShopType
const LEVEL_EXP = [0, 30, 80, 150, 250]

/** Shop, goods and costs. */
const WARES: readonly (readonly [number, Drop, ...Drop[]])[] = [
  [recommended, item(Chest.golden), magic(60), apples(10)],
  [recommended, item(Chest.magic), magic(150), apples(25)],
  [recommended, rainbows(60), magic(100), apples(15)],
  [normal, gold(500), magic(10)],
  [normal, gold(2000), magic(35)],
  [normal, diamonds(20), apples(4)],
  [normal, diamonds(100), magic(30), apples(6)],
  [normal, stones(10), magic(15)],
  [normal, stones(30), magic(20), apples(4)],
  [normal, scrolls(5), magic(20)],
  [normal, rainbows(5), apples(6)],
  [normal, item(Chest.wooden), magic(8)],
  [normal, item(Chest.silver), magic(30), apples(3)],
]

const wares = WARES.map(([type, goods, ...cost], at) => ({
  type,
  id: elfShop.id + at + 1,
  prize: [goods],
  cost,
}))

export const shop = rows(ActivityRandShopTableData, [{ id: elfShop.id, dayRefreshNum: 5 }])

export const prizes = rows(
  ActivityRandShopPrizeTableData,
  wares.map(({ id, prize, cost }) => ({ id, prize, cost, weight: 1 })),
)

export const levels = rows(
  ActivityRandShopLevelTableData,
  LEVEL_EXP.map((exp, at) => ({ id: at + 1, exp })),
)

export const stocks = rows(
  ActivityRandShopTypeTableData,
  LEVEL_EXP.flatMap((_, at) =>
    [recommended, normal].map(type => ({
      activityID: elfShop.id,
      type,
      level: at + 1,
      randNum: type === normal ? 6 : 1,
      // Each text is the id of goods that may be drawn.
      shopInfo: wares.flatMap(ware => (ware.type === type ? { text: String(ware.id) } : [])),
      showAddReward: [item(ElfItem.experience, 10), gold(50 * (at + 1)), ...(at > 1 ? [diamonds(at)] : [])],
    })),
  ),
)
