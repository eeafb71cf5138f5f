import {
  ActivityRechargeExpRewardTableData,
  ActivityRechargeExpTableData,
} from '../../src/staticdata/activityRecharges'
import gifts from '../events/growthGifts'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { products } from '../shop'

const PACKS = [
  ['event_pack_small', 6, Chest.silver],
  ['event_pack_middle', 18, Chest.golden],
  ['event_pack_large', 45, Chest.magic],
] as const

const MILESTONES = [
  [60, gold(3000)],
  [240, stones(100)],
  [600, rainbows(100)],
  [1200, diamonds(800)],
  [2400, item(Chest.legend)],
] as const

const packs = gifts.flatMap(({ id: activityID }) =>
  PACKS.map(([name, yuan, chest], at) => ({ activityID, id: activityID + at + 1, name, yuan, chest })),
)

export const packRows = rows(
  ActivityRechargeExpTableData,
  packs.map(({ activityID, id, yuan, chest }) => ({
    activityID,
    rechargeID: id,
    expNum: 10 * yuan,
    rewardID: [item(chest)],
  })),
)

export const packProducts = products(
  packs.map(({ id, name, yuan, chest }) => ({
    id,
    name,
    money: 100 * yuan,
    limitMaxDayNum: 1,
    prize: [item(chest), diamonds(10 * yuan)],
  })),
)

export const milestones = rows(
  ActivityRechargeExpRewardTableData,
  gifts.flatMap(({ id: activityID }) =>
    MILESTONES.map(([needExpNum, prize], at) => ({
      activityID,
      rewardID: at + 1,
      needExpNum,
      prize: [prize],
    })),
  ),
)
