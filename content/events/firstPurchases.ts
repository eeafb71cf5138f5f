import { EventType } from '../../src/modules/activitys/EventType'
import { always, FIRST_SALES, firstDays, inTurn, LATER_SALES } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { heroCards } from '../heroes'
import { Chest, diamonds, Good, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'

/** The events. The product that each sells has the same id. */
export const FIRST_CHARGE = 851001
export const SECOND_CHARGE = 851008
export const THREE_TIERS = 851010

export default [
  {
    id: FIRST_CHARGE,
    kind: 'DAYPRIZE',
    clientType: EventType.firstCharge,
    when: always,
    startsAt: FIRST_SALES,
    param2: FIRST_CHARGE,
  },
  {
    id: SECOND_CHARGE,
    kind: 'DAYPRIZE',
    clientType: EventType.secondCharge,
    when: always,
    startsAt: FIRST_SALES,
    param2: SECOND_CHARGE,
  },
  {
    id: 851002,
    kind: 'RECHARGE',
    clientType: EventType.newPlayerBox,
    when: firstDays(14),
    startsAt: FIRST_SALES,
    gears: [
      {
        id: 851003,
        name: 'new_player_box_gold',
        money: 300,
        formerMoney: 1500,
        times: 3,
        prize: [gold(5000), diamonds(30)],
      },
      {
        id: 851004,
        name: 'new_player_box_cards',
        money: 1200,
        formerMoney: 4500,
        times: 2,
        prize: [item(Chest.golden, 3), diamonds(120)],
      },
      {
        id: 851005,
        name: 'new_player_box_legend',
        money: 3000,
        formerMoney: 9800,
        prize: [item(Chest.legend), diamonds(300), item(Good.pith, 20)],
      },
    ],
  },
  {
    id: 851006,
    kind: 'RECHARGE',
    clientType: EventType.channelCharge,
    when: firstDays(7, 6),
    daily: "the channel's",
    summonerLv: 4,
    hub: { icon: 'comet', order: 13 },
    gears: [
      {
        id: 851006,
        name: 'event_10041',
        money: 600,
        prize: [diamonds(180), heroCards('lion'), rainbows(10)],
      },
    ],
  },
  {
    id: THREE_TIERS,
    kind: 'NEWFIRSTRECHARGE',
    clientType: EventType.chargeTiers,
    when: always,
    startsAt: LATER_SALES,
  },
  {
    id: 851020,
    kind: 'RECHARGE',
    clientType: EventType.singleCharge,
    when: inTurn('area7'),
    gears: (
      [
        [600, 'event_pack_small', [gold(3000), stones(10)]],
        [3000, 'event_pack_middle', [gold(12_000), stones(40), rainbows(10)]],
        [6800, 'event_pack_large', [item(Chest.magic, 2), rainbows(30), gold(6000)]],
        [12_800, 'event_pack_huge', [item(Chest.legend, 2), rainbows(60)]],
      ] as const
    ).map(([money, name, bonus], at) => ({
      id: 851021 + at,
      name,
      money,
      prize: [diamonds(money / 10)],
      bonus,
      showLimit: at < 3 ? 0 : 800,
    })),
  },
] satisfies GameEvent[]
