import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { coinShop } from '../boardPrizes'
import { inTurn } from '../calendar'
import type { EventTask, GameEvent } from '../gameEvent'
import { item } from '../rows'
import type { WordKey } from '../words'

export const TREASURE_HUNT = 853_200
export const COMPASS = 653_006

export const compasses = (count: number) => item(COMPASS, count)

/** Tasks of one aim, of which each opens the next. `type` says where they lead. */
function chain(
  id: number,
  info2: WordKey,
  counts: EventTask['counts'],
  steps: [goal: number, prize: Drop][],
  more: Partial<EventTask> = {},
): EventTask[] {
  return steps.map(([finishCount, prize], at) => ({
    id: id + at,
    showType: 51,
    order: id,
    nextTask: at + 1 < steps.length ? [id + at + 1] : [],
    prize: [prize],
    ...{ info2, counts, finishCount },
    ...more,
  }))
}

const inBattles = { type: 13, finishParam1: 1 }

export default [
  {
    id: TREASURE_HUNT,
    kind: 'LAYERDRAW',
    clientType: 10310,
    when: inTurn('area6'),
    summonerLv: 9,
    veteran: [compasses(60)],
    tasks: [
      ...chain(853_210, 'treasure_task_come', { deed: 'came' }, [
        [1, compasses(2)],
        [3, compasses(3)],
        [5, compasses(5)],
      ]),
      ...chain(
        853_220,
        'treasure_task_win',
        { deed: 'won' },
        [
          [3, compasses(2)],
          [10, compasses(4)],
          [25, compasses(8)],
        ],
        inBattles,
      ),
      ...chain(853_230, 'treasure_task_walk', { deed: 'drew', where: { pool: TREASURE_HUNT } }, [
        [5, compasses(1)],
        [20, compasses(3)],
        [50, compasses(6)],
      ]),
      ...chain(853_240, 'treasure_task_pay', { deed: 'recharged' }, [[3000, compasses(10)]], {
        type: 51,
        info3: '30',
      }),
    ],
    parts: coinShop(853_201, 1031001, compasses),
  },
] satisfies GameEvent[]
