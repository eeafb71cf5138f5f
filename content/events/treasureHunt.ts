import { EventType, partType } from '../../src/modules/activitys/EventType'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { TaskType } from '../../src/modules/task/taskKinds'
import { coinShop } from '../boardPrizes'
import { inTurn } from '../calendar'
import type { EventTask, GameEvent } from '../gameEvent'
import { goals } from '../goals'
import { item } from '../rows'
import { inChain } from '../tasks'

export const TREASURE_HUNT = 853200
export const COMPASS = 653006

export const compasses = (count: number) => item(COMPASS, count)

/** Tasks of one goal, of which each opens the next. */
function chain(
  id: number,
  { info: info2, ...goal }: Pick<EventTask, 'counts' | 'info' | 'info3' | 'type'>,
  steps: [finishCount: number, prize: Drop][],
): EventTask[] {
  return inChain(
    steps.map(([finishCount, prize], at) => ({
      id: id + at,
      showType: 51,
      order: id,
      prize: [prize],
      info2,
      finishCount,
      ...goal,
    })),
  )
}

const walk = {
  counts: { deed: 'drew', where: { pool: TREASURE_HUNT } },
  info: 'treasure_task_walk',
} as const
const pay = { counts: { deed: 'recharged' }, info: 'treasure_task_pay', type: TaskType.money } as const

export default [
  {
    id: TREASURE_HUNT,
    kind: 'LAYERDRAW',
    clientType: EventType.treasureHunt,
    when: inTurn('area6'),
    summonerLv: 9,
    veteran: [compasses(60)],
    tasks: [
      ...chain(853210, goals.come, [
        [1, compasses(2)],
        [3, compasses(3)],
        [5, compasses(5)],
      ]),
      ...chain(853220, goals.winAny, [
        [3, compasses(2)],
        [10, compasses(4)],
        [20, compasses(8)],
      ]),
      ...chain(853230, walk, [
        [5, compasses(1)],
        [20, compasses(3)],
        [50, compasses(6)],
      ]),
      ...chain(853240, pay, [[3000, compasses(10)]]),
    ],
    parts: coinShop(853201, partType(EventType.treasureHunt, 1), compasses),
  },
] satisfies GameEvent[]
