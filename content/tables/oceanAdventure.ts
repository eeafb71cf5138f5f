import {
  ActivityLuckyTroupePrizeTableData,
  ActivityLuckyTroupeRoundTableData,
  ActivityLuckyTroupeSpecialPrizeTableData,
  ActivityLuckyTroupeStagePrizeTableData,
  ActivityLuckyTroupeTableData,
} from '../../src/staticdata/activityLayers'
import { drops } from '../drops'
import { OCEAN, seashells } from '../events/oceanAdventure'
import { heroCards } from '../heroes'
import { coopCards, diamonds, gold, rainbows, scrolls, stones } from '../prizes'
import { rows } from '../rows'

const TOP = 5

/** From the foot of the pyramid upwards. The first prize of each layer leads to the next. */
const LAYERS = [
  [diamonds(20), gold(300), gold(500), stones(5), coopCards(1)],
  [diamonds(40), gold(800), stones(10), scrolls(1)],
  [rainbows(10), gold(1500), stones(20)],
  [rainbows(20), diamonds(80)],
]

/** With `num` 0 it can be won any number of times. */
const WISHES = [
  { prize: heroCards('rabbit', 8), num: 2, condRound: 0 },
  { prize: heroCards('robot', 8), num: 3, condRound: 0 },
  { prize: diamonds(400), num: 0, condRound: 0 },
  { prize: heroCards('dragon'), num: 1, condRound: 2 },
  { prize: rainbows(120), num: 1, condRound: 3 },
]

/** A prize's group is its layer, and its drop has its id. */
const idOf = (group: number, at: number): number => 753000 + 10 * group + at
const prizes = [...LAYERS, WISHES.map(({ prize }) => prize)].flatMap((layer, below) =>
  layer.map((prize, at) => ({ id: idOf(below + 1, at), group: below + 1, prize, isFirst: !at })),
)

export const oceanRows = rows(ActivityLuckyTroupeTableData, [
  { activityid: OCEAN, roundGroup: OCEAN, specialPrizeIndex: TOP },
])

export const oceanPrices = rows(
  ActivityLuckyTroupeRoundTableData,
  [1, 2, 3, 4, 5].map(indexID => ({ roundGroup: OCEAN, indexID, cost: [seashells(indexID)] })),
)

export const oceanPrizes = rows(
  ActivityLuckyTroupePrizeTableData,
  prizes.map(({ id, group, isFirst }) => ({
    id,
    group,
    dropID: id,
    weight: 1,
    finish: Number(isFirst || group === TOP),
  })),
)

export const oceanDrops = drops(prizes.map(({ id, prize }) => ({ id, sure: [prize] })))

export const oceanWishes = rows(
  ActivityLuckyTroupeSpecialPrizeTableData,
  WISHES.map(({ num, condRound }, at) => ({ id: idOf(TOP, at), activityid: OCEAN, num, condRound })),
)

export const oceanStages = rows(
  ActivityLuckyTroupeStagePrizeTableData,
  Object.entries({ 10: diamonds(50), 20: scrolls(5), 60: rainbows(30), 120: heroCards('genie') }).map(
    ([count, prize], at) => ({ prizeid: at + 1, activityid: OCEAN, count: Number(count), prize: [prize] }),
  ),
)
