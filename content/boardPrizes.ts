import type { Drop } from '../src/modules/item_datas/itemKinds'
import type { Activity, Gear } from './gameEvent'
import { diamonds, gold, rainbows } from './prizes'

// What the draw boards pay with, and the packs in which their coins are sold.

type Coins = (count: number) => Drop

/** A pack for a video, every day. */
export const freeCoins = (id: number, clientType: number, coins: Coins, count = 1): Activity => ({
  id,
  clientType,
  kind: 'RECHARGE',
  daily: true,
  gears: [{ id, name: 'event_pack_free', prize: [coins(count), gold(200)] }],
})

/** Packs for money, numbered on from an id. */
export const coinPacks = (id: number, coins: Coins): Gear[] => [
  { id, name: 'event_pack_small', money: 600, times: 5, prize: [coins(3), diamonds(30)] },
  { id: id + 1, name: 'event_pack_middle', money: 3000, times: 5, prize: [coins(16), diamonds(150)] },
  {
    id: id + 2,
    name: 'event_pack_large',
    money: 6800,
    times: 3,
    prize: [coins(40), diamonds(340), rainbows(10)],
  },
]

/** Two parts of an event, with ids and client types that follow each other: the free pack, and those for money. */
export const coinShop = (id: number, clientType: number, coins: Coins, free = 1): Activity[] => [
  freeCoins(id, clientType, coins, free),
  { id: id + 1, clientType: clientType + 1, kind: 'RECHARGE', gears: coinPacks(id + 1, coins) },
]
