import { EventType } from '../../src/modules/activitys/EventType'
import { LiveTasks } from '../../src/modules/live/liveTasks'
import { weekly } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { Chest, diamonds, rainbows } from '../prizes'
import { item } from '../rows'

export const LIVE_COIN = 659010
export const liveCoins = (count: number) => item(LIVE_COIN, count)

export default [
  {
    id: 859400,
    kind: 'RECHARGE',
    clientType: EventType.liveTV,
    when: weekly(),
    gears: [
      {
        id: 859400,
        name: 'live_tv_tab_Limit_Activity',
        prize: [item(Chest.legend)],
        cost: [liveCoins(400)],
      },
      {
        id: 859401,
        name: 'live_tv_tab_Limit_Activity',
        prize: [rainbows(10)],
        cost: [liveCoins(60)],
        times: 3,
      },
    ],
  },
  {
    id: 859410,
    kind: 'TASK',
    clientType: EventType.liveTasks,
    called: 'entrance_liveTV',
    when: weekly(),
    tasks: [2, 4, 7].map(days => ({
      id: 859410 + days,
      showType: LiveTasks.continuous,
      info: 'live_task_days',
      counts: { deed: 'streamed' },
      finishCount: days,
      prize: [diamonds(days * 15)],
    })),
  },
] satisfies GameEvent[]
