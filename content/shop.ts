import type { Drop } from '../src/modules/item_datas/itemKinds'
import { ActivityExchangeGroupTableData, ActivityExchangeTableData } from '../src/staticdata/activities'
import { ExchangeGroupTableData, ExchangeTableData } from '../src/staticdata/events'
import { RechargeTableData } from '../src/staticdata/shop'
import { type RowOf, rows, type TableRows } from './rows'
import { labelOf } from './saleIcons'
import { worthOf } from './worth'

// What features sell, in short.

/** Goods for a price from the bag. Limits that are left out don't hold. */
export interface Offer {
  readonly id: number
  /** None: it is free. */
  readonly price?: Drop
  readonly goods: Drop
  readonly daily?: number
  readonly weekly?: number
  readonly total?: number
  /** So many in each season; not in activities. */
  readonly seasonal?: number
  readonly level?: number
  readonly icon?: string
  /** What the buyer's fashions must be worth. Not in activities. */
  readonly charm?: number
}

const columnsOf = ({ price, goods, daily = 0, weekly = 0, total = 0, level = 0, icon = '' }: Offer) => ({
  costType: 1,
  commonCost: price ? [price] : [],
  exchangeItem: [goods],
  conditionDayNum: daily,
  conditionWeekNum: weekly,
  conditionTotleNum: total,
  conditionLevel: level,
  icon,
})

/** A group and its exchanges: `export const [goldGroup, gold] = exchanges(814001, [...])`. */
export const exchanges = (groupID: number, offers: readonly Offer[]): [TableRows, TableRows] => [
  rows(ExchangeGroupTableData, [{ id: groupID, exchangeIDs: offers.map(({ id }) => id) }]),
  rows(
    ExchangeTableData,
    offers.map(offer => ({
      id: offer.id,
      condSeasonNum: offer.seasonal ?? 0,
      condCharm: offer.charm ?? 0,
      ...columnsOf(offer),
    })),
  ),
]

/** The same for an activity; its group has the activity's id. */
export const activityExchanges = (activityID: number, offers: readonly Offer[]): [TableRows, TableRows] => [
  rows(ActivityExchangeGroupTableData, [
    { activityID, groupID: activityID, exchangeIDs: offers.map(({ id }) => id) },
  ]),
  rows(
    ActivityExchangeTableData,
    offers.map(offer => ({ activityID, exchangeID: offer.id, ...columnsOf(offer) })),
  ),
]

type Product = RowOf<typeof RechargeTableData.columns> & { readonly money: number }

/** A price to strike out: never more than the shop asks for the same goods, and none where a pack saves nothing. */
function formerPrice({ money, original_cost = 0, prize = [] }: Product): number {
  const former = Math.min(original_cost, worthOf(prize))
  return former > money ? former : 0
}

/** What costs money, in cents. Unless a row says otherwise, a ticket pays one yuan of it, and its prize pops up. */
export const products = (written: readonly Product[]): TableRows =>
  rows(
    RechargeTableData,
    written.map(row => {
      const original_cost = formerPrice(row)
      return {
        ticketNum: Math.ceil(row.money / 100),
        isPopGeneral: row.prize?.length ? 1 : 0,
        special_label: labelOf({ money: row.money, original_cost }),
        ...row,
        original_cost,
      }
    }),
  )
