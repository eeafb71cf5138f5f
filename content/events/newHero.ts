import { EventType, partType } from '../../src/modules/activitys/EventType'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { firstDays, inTurn } from '../calendar'
import { RandomChest } from '../chests'
import type { Activity, GameEvent } from '../gameEvent'
import { goals } from '../goals'
import { heroIds } from '../heroes'
import { diamonds, gold, rainbows } from '../prizes'
import { item } from '../rows'
import { WANTED } from '../saleIcons'

export const ROSE = 659001
export const PEACH = 659002

/** A stage of the growth page. `hero` or `quality` says who must reach its level. */
export interface Stage {
  readonly hero?: number
  readonly quality?: number
  readonly level?: number
  readonly prize: Drop
  /** `times` says how often it may be bought. */
  readonly paid?: { readonly money: number; readonly prize: readonly Drop[]; readonly times?: number }
}

/** By the id of a growth page. */
export const growth = new Map<number, readonly Stage[]>()

function growthPage(id: number, clientType: number, stages: readonly Stage[]): Activity {
  growth.set(id + 1, stages)
  return { id: id + 1, kind: 'STAGEREWARD', clientType: partType(clientType, 1) }
}

const ROAD = [
  { ...goals.summon, finishCount: 20 },
  { ...goals.fight, finishCount: 3 },
  { ...goals.merge, finishCount: 40 },
  { ...goals.open, finishCount: 3 },
  { ...goals.win, finishCount: 3 },
]

/** A hero's week. Its three pages follow it by their ids. */
function heroWeek(id: number, clientType: number, hero: number, token: number, icon: string): GameEvent {
  const tokens = (count: number) => item(token, count)
  const pack = (yuan: number, cards: number, times = 1) => ({
    times,
    money: yuan * 100,
    prize: [item(hero, cards), tokens(yuan * 5)],
  })
  return {
    id,
    kind: 'TASK',
    clientType,
    when: inTurn('hub'),
    summonerLv: 6,
    hub: { icon, order: 20 },
    param1: hero,
    param2: token,
    veteran: [tokens(120)],
    parts: [
      growthPage(id, clientType, [
        { prize: tokens(20), paid: pack(6, 1) },
        { hero, level: 2, prize: gold(2000), paid: pack(30, 3, 2) },
        { hero, level: 3, prize: tokens(40) },
        { hero, level: 4, prize: diamonds(100), paid: pack(68, 7) },
        { hero, level: 5, prize: item(hero, 1), paid: pack(128, 14) },
        { hero, level: 6, prize: item(RandomChest.legend) },
      ]),
      {
        id: id + 2,
        kind: 'TASK',
        clientType: partType(clientType, 2),
        tasks: ROAD.map((task, at) => ({
          ...task,
          id: id + at,
          fromDay: at + 1,
          task_achieventment_IsHidden: Number(at === ROAD.length - 1),
          prize: [at === ROAD.length - 1 ? item(hero, 1) : tokens(30)],
        })),
      },
      {
        id: id + 3,
        kind: 'EXCHANGE',
        clientType: partType(clientType, 3),
        goods: [
          { id: 1, goods: item(hero, 1), price: tokens(100), total: 5, icon: WANTED },
          { id: 2, goods: item(RandomChest.epicChoice), price: tokens(50), total: 2 },
          { id: 3, goods: rainbows(10), price: tokens(30), total: 3 },
          { id: 4, goods: diamonds(20), price: tokens(10), daily: 2 },
          { id: 5, goods: gold(300), price: tokens(5) },
        ],
      },
    ],
  }
}

const [cupid, monkey] = heroIds('cupid', 'monkey')
/** Those who have a week of their own. */
export const newHeroes = [cupid, monkey]

export default [
  heroWeek(859100, EventType.cupid, cupid, ROSE, 'heart-with-arrow'),
  heroWeek(859200, EventType.monkeyKing, monkey, PEACH, 'monkey-face'),
  {
    id: 859300,
    kind: 'TASK',
    clientType: EventType.risingHeroes,
    when: firstDays(14),
    summonerLv: 3,
    hub: { icon: 'seedling', order: 15 },
    parts: [
      growthPage(859300, EventType.risingHeroes, [
        { quality: 1, level: 3, prize: gold(500) },
        {
          quality: 2,
          level: 4,
          prize: diamonds(50),
          paid: { money: 600, prize: [gold(6000)] },
        },
        { quality: 3, level: 5, prize: item(RandomChest.epicChoice) },
        {
          quality: 4,
          level: 5,
          prize: diamonds(200),
          paid: { money: 3000, prize: [item(RandomChest.legend, 2)] },
        },
      ]),
    ],
  },
] satisfies GameEvent[]
