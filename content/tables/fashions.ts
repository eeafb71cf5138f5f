import { ClosetShop } from '../../src/modules/game_role_closet/closetShop'
import {
  FashionShowPositionTableData,
  ItemFashionLevelTableData,
  ItemFashionSuitTableData,
  ItemFashionTableData,
} from '../../src/staticdata/fashion'
import { ClosetGood, fashions, positionIcon, positions, suits, TOP_LEVEL } from '../fashions'
import { Attribute, allHeroes, attribute } from '../heroes'
import { soldPartners } from '../partners'
import { Chest, diamonds, gold } from '../prizes'
import { item, rows } from '../rows'
import { exchanges } from '../shop'
import type { WordKey } from '../words'

/** Percent of critical damage, for each quality and level of a piece that is owned. */
const CRIT = 0.2
const CHARM = 5
/** By quality: the ribbons that a piece or a partner costs, and the charm that the buyer of a piece needs. */
const PRICES = [5, 15, 40, 90]
const CHARM_NEEDED = [0, 0, 80, 250]

export const positionRows = rows(
  FashionShowPositionTableData,
  positions.map(({ drawing: _, called: __, ...conditions }, at) => ({
    id: at + 1,
    name: `fashion_position_${at + 1}`,
    typeIconUrl: positionIcon(at + 1),
    ...conditions,
  })),
)

export const suitRows = rows(
  ItemFashionSuitTableData,
  suits.map(({ id }) => ({ id, order: id, suitName: `fashion_suit_${id}` as WordKey })),
)

export const pieces = rows(
  ItemFashionTableData,
  fashions.map(({ id, position, suit }) => ({ id, position, suit, type_url: positionIcon(position) })),
)

export const levels = rows(
  ItemFashionLevelTableData,
  fashions.flatMap(({ id: fashionID, quality }) =>
    Array.from({ length: TOP_LEVEL }, (_, before) => {
      const worth = quality * (before + 1)
      return {
        fashionID,
        fashionLevel: before + 1,
        charm: CHARM * worth,
        allAttr: [attribute(Attribute.critDamage, CRIT * worth)],
        cost: before + 1 < TOP_LEVEL ? [item(ClosetGood.thread, 5 * worth)] : [],
      }
    }),
  ),
)

const ribbons = (count: number) => item(ClosetGood.button, count)

export const [weeklyGroup, weekly] = exchanges(ClosetShop.weekly, [
  // The shop shows how much the player has of the first one's price.
  { id: 825014, price: ribbons(20), goods: item(Chest.silver), weekly: 1 },
  { id: 825011, price: gold(500), goods: ribbons(10), weekly: 5 },
  { id: 825012, price: diamonds(100), goods: ribbons(30), weekly: 10 },
  { id: 825013, price: gold(300), goods: item(ClosetGood.thread, 20), weekly: 10 },
  ...allHeroes
    .filter(({ quality }) => quality === 3)
    .slice(0, 2)
    .map(({ id }, at) => ({ id: 825015 + at, price: ribbons(20), goods: item(id, 2), weekly: 2 })),
  ...soldPartners.map(({ id, quality }, at) => ({
    id: 843011 + at,
    price: ribbons(PRICES[quality - 1]),
    goods: item(id),
    total: 1,
  })),
])

export const [fashionGroup, fashionOffers] = exchanges(
  ClosetShop.fashions,
  fashions.map(({ id, quality }, at) => ({
    id: 825021 + at,
    price: ribbons(PRICES[quality - 1]),
    goods: item(id),
    total: 1,
    charm: CHARM_NEEDED[quality - 1],
  })),
)
