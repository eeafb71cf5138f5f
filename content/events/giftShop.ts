import { EventType, partType } from '../../src/modules/activitys/EventType'
import { always, monthly, weekly } from '../calendar'
import type { GameEvent, Gear } from '../gameEvent'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'

const summonerLv = 4

const SIZES = ['event_pack_small', 'event_pack_middle', 'event_pack_large', 'event_pack_huge'] as const

/** Packs of rising size, numbered on from `first`. Each is worth its price in diamonds, and has chests on top. */
const paid = (
  first: number,
  times: number,
  packs: readonly [yuan: number, chest: number, chests?: number][],
): Gear[] =>
  packs.map(([yuan, chest, chests = 1], at) => ({
    id: first + at,
    name: SIZES[at],
    money: 100 * yuan,
    formerMoney: 300 * yuan,
    times,
    prize: [item(chest, chests), diamonds(10 * yuan), stones(yuan)],
  }))

const dayPacks = paid(852012, 1, [
  [1, Chest.wooden],
  [3, Chest.silver],
  [6, Chest.golden],
])

export default [
  {
    id: 852000,
    kind: 'EMPTY',
    clientType: EventType.giftShop,
    when: always,
    summonerLv,
    hub: { icon: 'convenience-store', order: 15 },
    parts: [
      { id: 852001, kind: 'EMPTY', clientType: EventType.giftsOnce },
      {
        id: 852002,
        kind: 'RECHARGE',
        clientType: partType(EventType.giftsOnce, 1),
        gears: [{ id: 852002, name: 'event_pack_welcome', prize: [item(Chest.silver), gold(1000)] }],
      },
      {
        id: 852003,
        kind: 'RECHARGE',
        clientType: partType(EventType.giftsOnce, 2),
        gears: paid(852003, 2, [
          [12, Chest.golden, 2],
          [30, Chest.magic, 2],
          [68, Chest.legend, 2],
        ]),
      },
      {
        id: 852010,
        kind: 'RECHARGE',
        clientType: EventType.giftsOfDay,
        daily: true,
        // The free gift comes first, and the package of all the day's packs last.
        gears: [
          { id: 852011, name: 'event_pack_free', prize: [gold(150)] },
          ...dayPacks,
          {
            id: 852019,
            name: 'gift_shop_package',
            money: 800,
            formerMoney: 1000,
            bundles: dayPacks.map(({ id }) => id),
            prize: [...dayPacks.map(({ prize }) => prize[0]), diamonds(100), stones(10)],
          },
        ],
      },
    ],
  },
  {
    id: 852020,
    kind: 'RECHARGE',
    clientType: EventType.giftsOfWeek,
    when: weekly(),
    summonerLv,
    gears: [
      { id: 852021, name: 'gift_shop_video', prize: [diamonds(20), gold(500)] },
      { id: 852022, name: 'gift_shop_stones', cost: [diamonds(120)], prize: [stones(30), gold(1000)] },
      ...paid(852023, 3, [
        [6, Chest.golden],
        [18, Chest.magic],
        [45, Chest.legend],
      ]),
    ],
  },
  {
    id: 852030,
    kind: 'RECHARGE',
    clientType: EventType.giftsOfMonth,
    when: monthly,
    summonerLv,
    gears: [
      { id: 852031, name: 'gift_shop_video', prize: [diamonds(50), rainbows(5)] },
      ...paid(852032, 2, [
        [30, Chest.magic, 2],
        [68, Chest.legend, 2],
        [128, Chest.legend, 3],
      ]),
    ],
  },
  {
    id: 852040,
    kind: 'EMPTY',
    clientType: EventType.giftsOfWeekend,
    when: weekly(5, 3),
    summonerLv,
    parts: [
      {
        id: 852041,
        kind: 'RECHARGE',
        clientType: partType(EventType.giftsOfWeekend, 1),
        gears: [{ id: 852041, name: 'gift_shop_video', times: 3, prize: [gold(400), stones(2)] }],
      },
      {
        id: 852042,
        kind: 'RECHARGE',
        clientType: partType(EventType.giftsOfWeekend, 2),
        gears: paid(852042, 5, [
          [6, Chest.lucky, 3],
          [18, Chest.magic],
        ]),
      },
    ],
  },
] satisfies GameEvent[]
