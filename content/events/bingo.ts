import { BINGO_STAMP, BINGOS } from '../../src/modules/activity_bingo/bingos'
import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import { type EventTask, type GameEvent, newStartNextTime } from '../gameEvent'
import { goals } from '../goals'
import { heroId } from '../heroes'
import { coopCards, diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'

export const BINGO_BALL = 654002

export const balls = (count: number) => item(BINGO_BALL, count)
export const stamps = (count: number) => item(BINGO_STAMP, count)

/** Both play by the same rules and with the same balls; each has its own board and its own hero. */
export const bingos = [
  { id: 854300, clientType: EventType.bingo, taskType: 32, hero: heroId('genie') },
  { id: 854400, clientType: EventType.beachBingo, taskType: 47, hero: heroId('dragon') },
]

const dailyTasks: readonly Omit<EventTask, 'id'>[] = [
  { ...goals.visit, finishCount: 1, prize: [balls(1)] },
  { ...goals.fight, finishCount: 3, prize: [balls(1)] },
  { ...goals.winAny, finishCount: 3, prize: [balls(2)] },
  { ...goals.open, finishCount: 2, prize: [balls(1)] },
]

export default bingos.map(
  ({ id, clientType, taskType, hero }): GameEvent => ({
    id,
    kind: 'BINGOLUCKDRAW',
    clientType,
    when: inTurn('area6'),
    summonerLv: 6,
    rules: [
      ['pool-8-ball', 'bingo_rule_draw'],
      ['bullseye', 'bingo_rule_lines'],
      ['counterclockwise-arrows-button', 'bingo_rule_refresh'],
      newStartNextTime,
    ],
    veteran: [balls(15), stamps(30)],
    tasks: dailyTasks.map((task, at) => ({
      ...task,
      id: id + 21 + at,
      clientType: taskType,
      order: at + 1,
      renews: 'daily',
    })),
    parts: [
      {
        id: id + 1,
        kind: 'RECHARGE',
        clientType: BINGOS[clientType].shop,
        daily: true,
        gears: [
          { id: id + 11, name: 'event_pack_free', prize: [balls(1)] },
          { id: id + 12, name: 'event_pack_small', money: 600, times: 3, prize: [balls(4), diamonds(30)] },
          { id: id + 13, name: 'event_pack_large', money: 3000, times: 2, prize: [balls(22), diamonds(150)] },
        ],
      },
      {
        id: id + 2,
        kind: 'EXCHANGE',
        clientType: BINGOS[clientType].goods,
        goods: [
          { id: 1, goods: item(hero), price: stamps(120), total: 1 },
          { id: 2, goods: rainbows(5), price: stamps(30), total: 3 },
          { id: 3, goods: diamonds(30), price: stamps(20), total: 3 },
          { id: 4, goods: stones(10), price: stamps(15), total: 5 },
          { id: 5, goods: coopCards(3), price: stamps(10), total: 5 },
          { id: 6, goods: gold(300), price: stamps(5) },
        ],
      },
      {
        id: id + 4,
        kind: 'EXCHANGE',
        clientType: BINGOS[clientType].balls,
        goods: [{ id: 1, goods: balls(1), price: diamonds(20), daily: 5 }],
      },
    ],
  }),
)
