import { EventType } from '../../src/modules/activitys/EventType'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { TaskShow } from '../../src/modules/task/taskKinds'
import { weekly } from '../calendar'
import { chests } from '../chests'
import type { GameEvent } from '../gameEvent'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'

/** On weekends co-op goes on paying beyond the day's first wins. */
export const limitChallenge = {
  id: 852060,
  kind: 'TASK',
  clientType: EventType.coopChallenge,
  called: 'coop_limit_challenge',
  when: weekly(5, 3),
  tasks: (
    [
      [10, gold(300)],
      [18, stones(10)],
      [25, diamonds(20)],
      [30, rainbows(5)],
      [35, item(chests.golden.id)],
    ] as const
  ).map(([round, prize], at) => ({
    id: 852061 + at,
    showType: TaskShow.coopChallenge,
    counts: { deed: 'reachedWave', where: { fightType: FightType.cooperation } },
    finishCount: round,
    prize: [prize],
    renews: 'daily',
    info: 'coop_limit_challenge',
    info2: 'pve_battle_wave',
  })),
} satisfies GameEvent

export default [limitChallenge]
