import { EventType, partType } from '../../src/modules/activitys/EventType'
import { always, firstDays, inTurn } from '../calendar'
import type { Activity, GameEvent, Gear } from '../gameEvent'
import { heroCards } from '../heroes'
import { diamonds, Good, gold, rainbows } from '../prizes'
import { item } from '../rows'

type Pack = Omit<Gear, 'id'>

/** A page of packs. Each pack is an activity of its own, numbered on from the page's id and client type. */
function shelf(event: Omit<GameEvent, 'kind'>, packs: readonly Pack[]): GameEvent {
  const parts = packs.map((pack, at): Activity => {
    const id = event.id + at + 1
    return {
      id,
      kind: 'RECHARGE',
      clientType: partType(event.clientType, at + 1),
      daily: event.daily,
      gears: [{ id, ...pack }],
    }
  })
  return { ...event, kind: 'EMPTY', parts }
}

/** Those for newcomers are larger than the ones that everybody can buy beside them. */
const dailyPacks = (size: number): Pack[] => [
  { name: 'event_pack_free', prize: [gold(100 * size), diamonds(5)] },
  { name: 'event_pack_small', money: 100, formerMoney: 600, prize: [diamonds(30), gold(300 * size)] },
  {
    name: 'event_pack_middle',
    money: 600,
    formerMoney: 1800,
    prize: [diamonds(120), gold(1000 * size), item(Good.pith, 5 * size)],
  },
  {
    name: 'event_pack_large',
    money: 1800,
    formerMoney: 4500,
    prize: [diamonds(300), rainbows(30), item(Good.pith, 15 * size)],
  },
]

export const DECK_PACKS = 812020

/** Newcomers first see what the game is, and then what it sells. Each shelf has a gift, so it also comes by the day. */
export default [
  shelf(
    {
      id: 812010,
      clientType: EventType.starterPacks,
      when: firstDays(7),
      startsAt: { trophies: 450, orDay: 4 },
      param8: 300,
      hub: { icon: 'hatching-chick', order: 12 },
    },
    [
      { name: 'event_pack_welcome', prize: [gold(500), diamonds(20)] },
      { name: 'event_pack_small', money: 100, formerMoney: 1200, prize: [diamonds(60), gold(2000)] },
      {
        name: 'event_pack_middle',
        money: 600,
        formerMoney: 3000,
        prize: [diamonds(200), heroCards('fox', 10), gold(4000)],
      },
      {
        name: 'event_pack_large',
        money: 3000,
        formerMoney: 9800,
        prize: [diamonds(680), heroCards('rabbit', 5), rainbows(20)],
      },
      {
        name: 'event_pack_huge',
        money: 6800,
        formerMoney: 19_800,
        prize: [diamonds(1500), heroCards('robot', 15), rainbows(60)],
      },
    ],
  ),
  shelf(
    {
      id: DECK_PACKS,
      clientType: EventType.lineUpPacks,
      when: inTurn('hub'),
      summonerLv: 3,
      daily: true,
      hub: { icon: 'joker', order: 20 },
    },
    [
      {
        name: 'event_deck_quick',
        money: 600,
        formerMoney: 1500,
        // Of an epic hero a few cards are worth as much as many of the others.
        prize: [heroCards('wizard', 30), heroCards('ninja', 5), heroCards('elf', 30)],
      },
      {
        name: 'event_deck_control',
        money: 1200,
        formerMoney: 3000,
        // The first is a legend.
        prize: [heroCards('king'), heroCards('princess', 30), heroCards('tiger', 30)],
      },
      {
        name: 'event_deck_crowd',
        money: 3000,
        formerMoney: 6800,
        prize: [heroCards('panda', 60), heroCards('frog', 60), heroCards('rabbit', 15)],
      },
    ],
  ),
  shelf(
    {
      id: 812030,
      clientType: EventType.rookiePacks,
      when: firstDays(14),
      startsAt: { trophies: 300, orDay: 6 },
      daily: true,
      hub: { icon: 'baby-bottle', order: 10 },
    },
    dailyPacks(3),
  ),
  shelf(
    {
      id: 812040,
      clientType: EventType.dailyPacks,
      when: always,
      startsAt: { level: 10, orDay: 9 },
      daily: true,
      hub: { icon: 'shopping-bags', order: 14 },
    },
    dailyPacks(2),
  ),
  shelf(
    {
      id: 812050,
      clientType: EventType.advancedPacks,
      when: firstDays(16, 15),
      daily: true,
      hub: { icon: 'rocket', order: 11 },
    },
    dailyPacks(4),
  ),
] satisfies GameEvent[]
