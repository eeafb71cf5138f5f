import { TASK_FUNDS } from '../../src/modules/activity_groupfund/taskFunds'
import { EventType } from '../../src/modules/activitys/EventType'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { always } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { goals } from '../goals'
import { Chest, diamonds, rainbows } from '../prizes'
import { item } from '../rows'
import { settings } from '../settings'

/** A fund whose tasks pay once it is bought. Its product is `param1`; its tasks are numbered on from that. */
function taskFund(
  event: Pick<GameEvent, 'id' | 'startsAt' | 'summonerLv' | 'hub'> & { readonly param1: number },
  clientType: keyof typeof TASK_FUNDS,
  steps: readonly [goal: number, ...prize: Drop[]][],
): GameEvent {
  const { key, showType, measure } = TASK_FUNDS[clientType]
  const { counts, info } = measure === 'level' ? goals.level : goals.score
  const tasks = steps.map(([finishCount, ...prize], at) => ({
    id: event.param1 + at + 1,
    showType,
    takeConGrowthFundID: key,
    counts,
    info,
    finishCount,
    prize,
  }))
  return { ...event, kind: 'TASK', clientType, when: always, tasks }
}

/** None asks for more trophies than the ladder's last grade. For its price each pays as much as the funds with two lines. */
export const taskFunds = [
  taskFund(
    { id: 852500, param1: 852500, startsAt: { level: 6 }, hub: { icon: 'chart-increasing', order: 60 } },
    EventType.growthFund,
    [100, 300, 600, 1000, 1600, 2400, 3200, 4000].map((goal, at) => [
      goal,
      diamonds(200 + 50 * at),
      rainbows(40 + 10 * at),
    ]),
  ),
  taskFund(
    { id: 852520, param1: 852520, summonerLv: 8, hub: { icon: 'person-superhero', order: 61 } },
    EventType.heroFund,
    [200, 600, 1200, 2000, 3000, 4000].map((goal, at) => [
      goal,
      item(at < 3 ? Chest.magic : Chest.legend),
      rainbows(50 + 30 * at),
    ]),
  ),
  taskFund(
    { id: 15, param1: 852540, summonerLv: 10, hub: { icon: 'person-mage', order: 62 } },
    EventType.summonerFund,
    [10, 12, 14, 16, 18, 20, 22].map((goal, at) => [goal, diamonds(250 + 50 * at), item(Chest.golden)]),
  ),
]

/** The funds with two lines of prizes, which share one page. */
export const LadderFund = {
  level: { id: 852560, clientType: EventType.levelFund },
  score: { id: 852570, clientType: EventType.trophyFund },
  rounds: { id: 852580, clientType: EventType.coopFund },
  trials: { id: 867000, clientType: EventType.trialFund },
} as const

export default [
  ...taskFunds,
  ...Object.values(LadderFund).map(
    ({ id, clientType }): GameEvent => ({
      id,
      kind: 'NEWGROWTHFUND',
      clientType,
      when: always,
      summonerLv: 4,
      condMaxScore: clientType === EventType.trialFund ? settings.brave_trials_open_score.value : 0,
    }),
  ),
] satisfies GameEvent[]
