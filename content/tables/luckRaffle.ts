import { ItemId } from '../../src/modules/item_datas/itemKinds'
import {
  ActivityLuckRafflePoolTableData,
  ActivityLuckRaffleTableData,
  ActivityLuckRaffleTotalNumTableData,
} from '../../src/staticdata/activityDraws'
import { LUCK_RAFFLE } from '../events/luckRaffle'
import { stones } from '../prizes'
import { item, rows } from '../rows'

export const raffles = rows(ActivityLuckRaffleTableData, [
  {
    id: LUCK_RAFFLE,
    dayNum: 4,
    cdTime: 60,
    replenishCost: [item(ItemId.diamond, 10)],
    luckRafflePoolID: LUCK_RAFFLE,
  },
])

/** Clockwise from the top of the wheel. */
export const wheel = rows(
  ActivityLuckRafflePoolTableData,
  [
    { weight: 2, prize: [item(ItemId.diamond, 100)] },
    { weight: 30, prize: [item(ItemId.gold, 200)] },
    { weight: 12, prize: [stones(5)] },
    { weight: 20, prize: [item(ItemId.diamond, 5)] },
    { weight: 4, prize: [item(ItemId.rainbow, 5)] },
    { weight: 12, prize: [item(25, 1)] },
    { weight: 10, prize: [item(ItemId.gold, 800)] },
    { weight: 10, prize: [item(113, 2)] },
  ].map((row, at) => ({ luckRafflePoolID: LUCK_RAFFLE, prizeID: at + 1, ...row })),
)

export const milestones = rows(
  ActivityLuckRaffleTotalNumTableData,
  [
    { totalNum: 3, prize: [item(ItemId.gold, 1000)] },
    { totalNum: 8, prize: [item(ItemId.diamond, 30)] },
    { totalNum: 15, prize: [item(ItemId.rainbow, 10)] },
    { totalNum: 24, prize: [item(111, 1)], grandPrize: true },
  ].map(row => ({ activityID: LUCK_RAFFLE, ...row })),
)
