import { COMEBACK_TASKS } from '../../src/modules/activity_regression/comeback'
import { EventType, partType } from '../../src/modules/activitys/EventType'
import { TaskShow, TaskType } from '../../src/modules/task/taskKinds'
import { afterReturn, always, firstDays } from '../calendar'
import type { EventTask, GameEvent } from '../gameEvent'
import { goals } from '../goals'
import { Chest, diamonds, Good, gold, rainbows, stones } from '../prizes'
import { item } from '../rows'
import { inChain } from '../tasks'

export const WELCOME = 851300
export const WELCOME_BADGE = 651001
export const HERO_ROAD = 851301
export const COMEBACK = 851302
export const WEEK = [1, 2, 3, 4, 5, 6, 7]

const visit = { ...goals.level, info: 'welcome_task_come' } as const
/** A new hero shows its progress. */
const collect = { ...goals.collect, type: TaskType.newHeroes, finishParam4: 1 }
/** Its progress shows at once, and not only at home. */
const open = { ...goals.open, type: TaskType.chestsOnRoad }

// --- the first week ---

export const welcomeTasks = WEEK.flatMap(day =>
  (
    [
      [visit, 1, gold(200 * day)],
      [goals.fight, 2 + day, diamonds(10)],
      [day % 2 ? open : goals.cooperate, 2, item(Good.pith, 2)],
      [goals.level, 2 + Math.floor(day / 2), rainbows(2)],
    ] as const
  ).map(
    ([{ info: info2, ...goal }, finishCount, prize], at): EventTask => ({
      ...goal,
      info2,
      id: 851300 + 10 * day + at,
      fromDay: day,
      finishCount,
      prize: [item(WELCOME_BADGE, 10), prize],
    }),
  ),
)

// --- the hero road ---

/** Each period is a chain of tasks, and a last link that only pays. No link asks for victories: some players never win. */
export const periods = (
  [
    {
      end: [diamonds(50), item(Chest.silver)],
      links: [
        [goals.level, 2],
        [goals.fight, 3],
        [open, 3],
        [collect, 30],
      ],
    },
    {
      end: [diamonds(100), item(Chest.golden)],
      links: [
        [goals.fight, 10],
        [goals.cooperate, 2],
        [goals.raise, 8],
        [goals.level, 4],
      ],
    },
    {
      end: [diamonds(200), item(Chest.legend)],
      links: [
        [goals.fight, 40],
        [open, 25],
        [goals.raise, 20],
        [goals.level, 7],
      ],
    },
  ] as const
).map(({ end, links }, period): EventTask[] =>
  [
    ...links.map(([goal, finishCount]) => ({
      ...goal,
      info2: goal.info,
      finishCount,
      prize: [gold(400 * (period + 1)), diamonds(10)],
    })),
    { counts: visit.counts, finishCount: 1, prize: end },
  ].map((task, at) => ({ ...task, id: 851400 + 10 * period + at, showType: TaskShow.heroRoad })),
)

const road = inChain(periods.flat())

// --- back after a long time ---

const comebackTasks: EventTask[] = [
  ...[1, 3, 7].map(day => ({
    id: 851450 + day,
    clientType: COMEBACK_TASKS,
    counts: 'client' as const,
    finishParam1: day,
    finishCount: 1,
    info2: 'comeback_task_day' as const,
    info3: String(day),
    prize: [diamonds(10 * day)],
  })),
  {
    id: 851460,
    counts: goals.fightToday.counts,
    type: goals.fightToday.type,
    info2: goals.fightToday.info,
    finishCount: 3,
    renews: 'daily',
    prize: [gold(1000), stones(5)],
  },
]

export default [
  {
    id: WELCOME,
    kind: 'NEWPLAYER',
    clientType: EventType.welcome,
    when: firstDays(WEEK.length),
    param1: WELCOME_BADGE,
    tasks: welcomeTasks,
    rules: [
      ['spiral-calendar', 'welcome_rule_days'],
      ['welcome-badge', 'welcome_rule_badges'],
    ],
  },
  { id: HERO_ROAD, kind: 'EMPTY', clientType: EventType.heroRoad, when: always, tasks: road },
  {
    id: COMEBACK,
    kind: 'OLD_ROLE_BACK',
    clientType: EventType.comeback,
    when: afterReturn(WEEK.length),
    tasks: comebackTasks,
    parts: [
      {
        id: 851303,
        kind: 'RECHARGE',
        clientType: partType(EventType.comeback, 1),
        gears: [
          {
            id: 851303,
            name: 'comeback_box',
            money: 1200,
            formerMoney: 6800,
            prize: [item(Chest.legend), diamonds(300), gold(10_000)],
          },
        ],
      },
    ],
  },
] satisfies GameEvent[]
