import { EventType, partType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import { RandomChest } from '../chests'
import type { GameEvent } from '../gameEvent'
import { Chest, diamonds, gold, rainbows } from '../prizes'
import { item } from '../rows'
import { settings } from '../settings'

export const GUESS_TICKET = settings.match_guessing_cost_item_id.value
export const GUESS_COIN = settings.match_guessing_reward_item_id.value
export const MATCH_GUESS = 859000

const coins = (count: number) => item(GUESS_COIN, count)
const from = (first: number, length: number): number[] => Array.from({ length }, (_, at) => first + at)

/** A knockout of sixteen. Positions meet two by two, and the winner of the nth pair takes position 16 + n. */
export const knockout = (
  [
    { state: 0, groupId: 1, posId: from(1, 8), onDays: [1, 2] },
    { state: 0, groupId: 2, posId: from(9, 8), onDays: [1, 2] },
    { state: 1, groupId: 1, posId: from(17, 8), onDays: [3, 4] },
    { state: 2, groupId: 1, posId: from(25, 4), onDays: [5, 5] },
    { state: 3, groupId: 1, posId: from(29, 2), onDays: [6, 6] },
  ] as const
).map((group, at) => ({
  ...group,
  subActivityID: MATCH_GUESS + 11 + at,
  /** Guessing closes at eight in the evening of its last day. */
  guessEndTime: ((group.onDays[1] - group.onDays[0]) * 24 + 20) * 3600,
}))

export default [
  {
    id: MATCH_GUESS,
    kind: 'MATCH_GUESSING',
    clientType: EventType.matchGuess,
    when: inTurn('area6'),
    summonerLv: 8,
    rules: [
      ['guess-ticket', 'guess_rule_stake'],
      ['trophy', 'guess_rule_result'],
    ],
    veteran: [item(GUESS_TICKET, 200), coins(100)],
    parts: [
      {
        id: MATCH_GUESS + 1,
        kind: 'EXCHANGE',
        clientType: EventType.guessShop,
        goods: [
          { id: 1, goods: item(Chest.legend), price: coins(300), total: 1 },
          { id: 2, goods: item(RandomChest.epicChoice), price: coins(100), total: 2 },
          { id: 3, goods: rainbows(5), price: coins(60), total: 3 },
          { id: 4, goods: diamonds(30), price: coins(40), total: 5 },
          { id: 5, goods: gold(300), price: coins(10) },
        ],
      },
      {
        id: MATCH_GUESS + 2,
        kind: 'TASK',
        clientType: EventType.guessTasks,
        tasks: [
          {
            id: MATCH_GUESS,
            // Without `info` no pop-up calls it a task.
            info2: 'match_guessing_text_refresh_time',
            counts: 'client',
            finishCount: 1,
            renews: 'daily',
            prize: [item(GUESS_TICKET, 50)],
          },
        ],
      },
      ...knockout.map(({ subActivityID: id, onDays }, at) => ({
        id,
        kind: 'SUB_MATCH_GUESSING' as const,
        clientType: partType(EventType.matchGuess, at + 1),
        onDays,
      })),
    ],
  },
] satisfies GameEvent[]
