import { EventType } from '../../src/modules/activitys/EventType'
import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { inTurn } from '../calendar'
import { bubbles } from '../chat'
import { RandomChest } from '../chests'
import { emotes } from '../emotes'
import type { GameEvent } from '../gameEvent'
import { Frame, portraits } from '../looks'
import { partners } from '../partners'
import { coopCards, diamonds, Good, gold, rainbows, scrolls, stones } from '../prizes'
import { item } from '../rows'
import { WANTED } from '../saleIcons'
import type { Offer } from '../shop'
import type { WordKey } from '../words'

/** What the markets trade in. */
export const tokens = {
  sand: { id: 612001, drawing: 'star-sand' },
  shell: { id: 612002, drawing: 'oyster' },
  tangerine: { id: 612003, drawing: 'tangerine' },
} as const

interface Market {
  readonly id: number
  readonly clientType: number
  readonly icon: string
  readonly token: keyof typeof tokens
  readonly rule: WordKey
  /** What it sells, with the price in tokens. */
  readonly goods: readonly (Omit<Offer, 'id' | 'price'> & { readonly price: number })[]
}

/** A shop whose tokens come from victories while it is open. */
const market = ({ id, clientType, icon, token, rule, goods }: Market): GameEvent => ({
  id,
  kind: 'EXCHANGE',
  clientType,
  when: inTurn('hub'),
  summonerLv: 5,
  hub: { icon, order: 30 },
  rules: [
    ['crossed-swords', rule],
    [tokens[token].drawing, 'event_market_rule_keep'],
  ],
  perWin: { prize: [item(tokens[token].id, 10)], times: 5 },
  veteran: [item(tokens[token].id, 300)],
  goods: goods.map(({ price, ...one }, at) => ({ ...one, id: at + 1, price: item(tokens[token].id, price) })),
})

export default [
  market({
    id: 812100,
    clientType: EventType.starMarket,
    icon: 'circus-tent',
    token: 'sand',
    rule: 'event_market_rule_earn',
    goods: [
      { goods: item(1004), price: 150, total: 1, level: 8, icon: WANTED },
      { goods: diamonds(30), price: 20, total: 3 },
      { goods: rainbows(5), price: 30, total: 3 },
      { goods: stones(10), price: 15, total: 5 },
      { goods: coopCards(3), price: 10, daily: 2 },
      { goods: gold(200), price: 5 },
      { goods: item(ItemId.autoQueueCard), price: 50, total: 1 },
    ],
  }),
  market({
    id: 812102,
    clientType: EventType.shellMarket,
    icon: 'oyster',
    token: 'shell',
    rule: 'event_shells_rule_earn',
    goods: [
      { goods: item(partners[0].id), price: 150, total: 1, icon: WANTED },
      { goods: item(portraits.penguin[0]), price: 120, total: 1 },
      { goods: item(emotes.love.id), price: 100, total: 1 },
      { goods: item(bubbles[2].id), price: 80, total: 1 },
      { goods: item(Frame.clover), price: 60, total: 1 },
      // For whoever has all these from an earlier market.
      { goods: diamonds(30), price: 20, total: 3 },
      { goods: rainbows(5), price: 30, total: 3 },
      { goods: gold(200), price: 5 },
    ],
  }),
  market({
    id: 812104,
    clientType: EventType.harvestMarket,
    icon: 'basket',
    token: 'tangerine',
    rule: 'event_harvest_rule_earn',
    goods: [
      { goods: item(RandomChest.training), price: 60, total: 3, icon: WANTED },
      { goods: item(Good.pith, 10), price: 25, total: 5 },
      { goods: stones(10), price: 15, total: 5 },
      { goods: scrolls(5), price: 40, total: 2 },
      { goods: item(Good.gemTicket, 2), price: 50, total: 2 },
      { goods: gold(200), price: 5 },
    ],
  }),
] satisfies GameEvent[]
