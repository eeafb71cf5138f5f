import { EventType, partType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import { festivalTask } from '../festivalTasks'
import { type Activity, type EventTask, type GameEvent, type Gear, newStartNextTime } from '../gameEvent'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'
import { inChain } from '../tasks'

export const FEATHER = 656003
export const LOVE_KNOT = 656004
export const BRIDGE = 856401
export const WISH_DROP = 756001
/** So many of a hundred wishes bring each of the best prizes. */
export const BEST_PERCENT = 3
/** Steps of the bridge from which a prize wears a crown. */
const HIGH_FROM = 300

const feathers = (count: number) => item(FEATHER, count)
export const knots = (count: number) => item(LOVE_KNOT, count)

/** Other clients find the festival's tasks by their `clientType`. */
const chain = (...steps: EventTask[]): EventTask[] =>
  inChain(steps.map(step => ({ ...step, clientType: 31, order: steps[0].id })))

const packs: Omit<Gear, 'id'>[] = [
  { name: 'event_pack_free', prize: [feathers(2), gold(200)] },
  { name: 'event_pack_small', money: 600, prize: [feathers(10), diamonds(60)] },
  {
    name: 'event_pack_large',
    money: 3000,
    prize: [feathers(50), diamonds(300), knots(30)],
  },
]

export default [
  {
    id: 856400,
    kind: 'EMPTY',
    clientType: EventType.qixi,
    when: inTurn('area7'),
    summonerLv: 5,
    rules: [
      ['feather', 'qixi_rule_build'],
      ['red-knot', 'qixi_rule_wish'],
      ['crossed-swords', 'qixi_rule_earn'],
      newStartNextTime,
    ],
    parts: [
      {
        id: BRIDGE,
        kind: 'FESTIVAL',
        clientType: EventType.qixiBridge,
        excLuckDrawNeed: [feathers(1)],
        param1: HIGH_FROM,
        param2: WISH_DROP,
        perWin: { prize: [feathers(1)], times: 5 },
        veteran: [feathers(60), knots(40)],
      },
      {
        id: 856402,
        kind: 'EXCHANGE',
        clientType: EventType.qixiShop,
        goods: [
          { id: 1, goods: item(50012), price: knots(60), total: 1 },
          { id: 2, goods: item(Chest.golden), price: knots(80), total: 2 },
          { id: 3, goods: diamonds(30), price: knots(15), total: 5 },
          { id: 4, goods: rainbows(5), price: knots(20), total: 3 },
          { id: 5, goods: stones(10), price: knots(10), daily: 2 },
          { id: 6, goods: gold(200), price: knots(3) },
        ],
      },
      { id: 856403, kind: 'EMPTY', clientType: EventType.qixiGifts },
      ...packs.map((pack, at): Activity => {
        const id = 856411 + at
        return {
          id,
          kind: 'RECHARGE',
          clientType: partType(EventType.qixiGifts, at + 1),
          daily: true,
          gears: [{ id, ...pack }],
        }
      }),
      {
        id: 856404,
        kind: 'TASK',
        clientType: EventType.qixiTasks,
        tasks: [
          ...chain({ ...festivalTask(856421, 'visit', 1, feathers(2)), renews: 'daily' }),
          ...chain(
            festivalTask(856422, 'fight', 3, feathers(3)),
            festivalTask(856423, 'fight', 10, feathers(6)),
          ),
          ...chain(
            festivalTask(856424, 'cooperate', 2, feathers(3)),
            festivalTask(856425, 'cooperate', 6, feathers(6)),
          ),
          ...chain(festivalTask(856426, 'merge', 100, feathers(5))),
        ],
      },
    ],
  },
] satisfies GameEvent[]
