import { EventType, partType } from '../../src/modules/activitys/EventType'
import { coinPacks, freeCoins } from '../boardPrizes'
import { firstDays, inTurn } from '../calendar'
import { chests } from '../chests'
import { type Activity, type GameEvent, newStartNextTime } from '../gameEvent'
import { item } from '../rows'

export const LUCKY_STAR = 853000
export const FIRST_STAR = 853020
export const LUCKY_COIN = 653001
export const WISH_STAR = 653002
export const BOX_SHARD = 653003
/** How many wishing stars a star box takes. */
export const STARS_PER_BOX = { [LUCKY_STAR]: 30, [FIRST_STAR]: 10 }

export const luckyCoins = (count: number) => item(LUCKY_COIN, count)

/** The group of packs, each an activity of its own, and the exchange of the chest. */
function partsOf(id: number, group: number, exchange: number): Activity[] {
  const paid = coinPacks(id + 11, luckyCoins).map(
    (gear, at): Activity => ({
      id: gear.id,
      kind: 'RECHARGE',
      clientType: partType(group, at + 2),
      gears: [gear],
    }),
  )
  return [
    { id: id + 1, kind: 'EMPTY', clientType: group },
    freeCoins(id + 10, partType(group, 1), luckyCoins),
    ...paid,
    {
      id: id + 2,
      kind: 'EXCHANGE',
      clientType: exchange,
      goods: [{ id: 1, goods: item(chests.royal.id), price: item(BOX_SHARD, 30) }],
    },
  ]
}

const kind = 'LAYER_POS_LUCKDRAW'
const rules = [
  ['glowing-star', 'txt_lucky_star_reward_tips'],
  ['game-die', 'draw_rule_even'],
  ['wrapped-gift', 'lucky_star_rule_boxes'],
] as const

export default [
  {
    id: LUCKY_STAR,
    kind,
    clientType: EventType.luckyStar,
    when: inTurn('hub'),
    summonerLv: 8,
    hub: { icon: 'glowing-star', order: 32 },
    rules: [...rules, newStartNextTime],
    perWin: { prize: [luckyCoins(1)], times: 2 },
    veteran: [luckyCoins(60), item(WISH_STAR, 25), item(BOX_SHARD, 30)],
    parts: partsOf(LUCKY_STAR, EventType.luckyStarPacks, EventType.luckyStarExchange),
  },
  {
    id: FIRST_STAR,
    kind,
    clientType: EventType.firstStar,
    when: firstDays(5, 3),
    summonerLv: 3,
    hub: { icon: 'star-struck', order: 31 },
    // It comes once in a role's life.
    rules: [...rules, ['alarm-clock', 'first_star_rule_end']],
    perWin: { prize: [luckyCoins(1)], times: 3 },
    parts: partsOf(FIRST_STAR, EventType.firstStarPacks, EventType.firstStarExchange),
  },
] satisfies GameEvent[]
