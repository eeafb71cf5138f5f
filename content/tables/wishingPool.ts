import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { ActivityWishingPoolTableData } from '../../src/staticdata/activityDraws'
import { coins, WISHING_POOLS } from '../events/wishingPool'
import { heroCards, heroIds } from '../heroes'
import { coopCards, diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'

const LEGENDS = heroIds('genie', 'king', 'lion', 'dragon', 'reaper')

/** The better a prize, the longer it keeps the player waiting. */
const prizesOf = (round: number) =>
  [
    { ...gold(200 * round), weight: 30 },
    { ...diamonds(10 * round), weight: 20 },
    { ...stones(4 * round), weight: 20 },
    { ...coopCards(round), weight: 20 },
    { ...rainbows(3 * round), weight: 10 },
    { ...gold(800 * round), weight: 10 },
    { ...heroCards('robot', 2 * round), weight: 10 },
    { ...diamonds(30 * round), weight: 5 },
    { ...item(ItemId.doubleMedalCard), weight: 5 },
  ].map(prize => ({ ...prize, prizeNum: 1 }))

/** The last round repeats. */
export const rounds = rows(
  ActivityWishingPoolTableData,
  Object.values(WISHING_POOLS).flatMap(activityid =>
    ([1, 2, 3] as const).map(round => ({
      activityid,
      roundNum: round,
      rewardLeveInfo: `wish_pool_tier_${round}` as const,
      costItem: [coins(2 * round - 1)],
      prize: prizesOf(round),
      prizeReward: prizesOf(round),
      finalRewardNum: round,
      choosePool: [stones(100 * round), ...LEGENDS.map(hero => item(hero, round))],
    })),
  ),
)
