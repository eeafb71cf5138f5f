import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { coopCards, diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'
import { WANTED } from '../saleIcons'

export const STAR_SAND = 612_001

const sand = (count: number) => item(STAR_SAND, count)

export default [
  {
    id: 812_100,
    kind: 'EXCHANGE',
    clientType: 10042,
    when: inTurn('hub'),
    summonerLv: 5,
    hub: { icon: 'circus-tent', order: 30 },
    rules: [
      ['crossed-swords', 'event_market_rule_earn'],
      ['dizzy', 'event_market_rule_keep'],
    ],
    perWin: { prize: [sand(10)], times: 5 },
    veteran: [sand(300)],
    goods: [
      { id: 1, goods: item(1004), price: sand(150), total: 1, level: 8, icon: WANTED },
      { id: 2, goods: diamonds(30), price: sand(20), total: 3 },
      { id: 3, goods: rainbows(5), price: sand(30), total: 3 },
      { id: 4, goods: stones(10), price: sand(15), total: 5 },
      { id: 5, goods: coopCards(1), price: sand(10), daily: 2 },
      { id: 6, goods: gold(200), price: sand(5) },
    ],
  },
] satisfies GameEvent[]
