import { TotalWatchADBoxInfoClientTableData, TotalWatchADBoxTableData } from '../../src/staticdata/shop'
import { chests } from '../chests'
import { drops } from '../drops'
import { diamonds, gold, rainbows } from '../prizes'
import { item, rows } from '../rows'

const FIRST_DROP = 710100
const prizes = [
  gold(300),
  diamonds(10),
  item(chests.wooden.id),
  gold(600),
  diamonds(20),
  item(chests.silver.id),
  item(chests.golden.id),
]

/** The last day adds it. */
const EXTRA = FIRST_DROP + prizes.length

export const days = rows(
  TotalWatchADBoxTableData,
  prizes.map((_, at) => ({
    index: 1,
    day: at + 1,
    time: 3 + Math.floor(at / 3),
    prizeID: FIRST_DROP + at,
    extraPrizeId: at === prizes.length - 1 ? EXTRA : 0,
  })),
)

export const boxes = drops(
  [...prizes, rainbows(5)].map((prize, at) => ({ id: FIRST_DROP + at, sure: [prize] })),
)

/** Where videos are offered. The id says where a row's button leads. */
export const sources = rows(TotalWatchADBoxInfoClientTableData, [
  { id: 1, info: 'adbox_source_tasks' },
  { id: 4, info: 'adbox_source_swap' },
  { id: 2, info: 'adbox_source_daily' },
  { id: 10, info: 'adbox_source_runes' },
  { id: 5, info: 'adbox_source_versus' },
  { id: 6, info: 'adbox_source_chests' },
  { id: 7, info: 'adbox_source_coop' },
  { id: 11, info: 'adbox_source_guild' },
  { id: 3, info: 'adbox_source_offers' },
  { id: 12, info: 'adbox_source_skins' },
])
