import { TypeActivityID } from '../../src/consts/TypeActivityID'
import { EventType } from '../../src/modules/activitys/EventType'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { always, firstDays, inTurn, LATER_SALES } from '../calendar'
import type { EventTask, GameEvent } from '../gameEvent'
import { goals } from '../goals'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'

const opening = (
  first: number,
  showType: number,
  steps: readonly [chests: number, ...Drop[]][],
): EventTask[] =>
  steps.map(([finishCount, ...prize], at) => ({
    id: first + at,
    showType,
    ...goals.open,
    finishCount,
    prize,
  }))

export default [
  {
    id: TypeActivityID.ID_ACTIVITY_OPEN_REBATE,
    kind: 'TOTALGIVEPRIZE',
    clientType: EventType.chestRebate,
    called: 'entrance_boxRebate',
    when: always,
    startsAt: LATER_SALES,
  },
  {
    id: 852700,
    kind: 'TASK',
    clientType: EventType.firstChests,
    when: firstDays(7, 2),
    hub: { icon: 'package', order: 9 },
    tasks: opening(852701, 13, [
      [3, gold(500)],
      [8, diamonds(30)],
      [15, gold(2000), stones(10)],
      [30, item(Chest.golden), diamonds(60)],
    ]),
  },
  {
    id: 852710,
    kind: 'TASK',
    clientType: EventType.chestFever,
    when: inTurn('hub'),
    summonerLv: 8,
    hub: { icon: 'toolbox', order: 36 },
    tasks: opening(852711, 14, [
      [5, gold(1000)],
      [15, stones(20)],
      [30, diamonds(80)],
      [50, rainbows(15), gold(4000)],
      [80, item(Chest.magic), diamonds(150)],
    ]),
  },
] satisfies GameEvent[]
