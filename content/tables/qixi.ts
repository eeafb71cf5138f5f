import { ActivityFestivalPointsPrizeTableData } from '../../src/staticdata/activities'
import { drops } from '../drops'
import { BEST_PERCENT, BRIDGE, knots, WISH_DROP } from '../events/qixi'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'

export const pointPrizes = rows(
  ActivityFestivalPointsPrizeTableData,
  (
    [
      [30, gold(1000)],
      [100, knots(30)],
      [300, diamonds(100)],
      [600, item(Chest.magic)],
    ] as const
  ).map(([score, prize], at) => ({ activityID: BRIDGE, score, prizeID: at + 1, prize: [prize] })),
)

const showcase = [diamonds(88), rainbows(10), knots(20)]

export const wishes = drops([
  {
    id: WISH_DROP,
    showDropItemList: showcase,
    sure: [knots(2)],
    // The weights add up to a hundred.
    pool: [
      ...showcase.map(gives => ({ weight: BEST_PERCENT, gives })),
      { weight: 50, gives: gold(100), upTo: 300 },
      { weight: 25, gives: stones(3) },
      { weight: 16, gives: diamonds(5) },
    ],
  },
])
