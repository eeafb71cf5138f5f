import { HomeTab } from '../../src/modules/home/homeTabs'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
import { SHARE_TASKS } from '../../src/modules/platform_sdk/shareScreens'
import {
  ACHIEVEMENT_POINTS,
  Achievement,
  DAILY_POINTS,
  TaskGroup,
  TaskShow,
  TaskType,
  VIDEO_BOX,
} from '../../src/modules/task/taskKinds'
import { TimeBoxTableData } from '../../src/staticdata/events'
import { TaskBoxTableData, TaskGroupTableData } from '../../src/staticdata/home'
import { drops } from '../drops'
import { type DrawnGoal, goalDrawings, goals } from '../goals'
import { HONOUR_BOARD, HONOUR_POINTS } from '../looks'
import { diamonds, gold, rainbows } from '../prizes'
import { item, rows } from '../rows'
import { inChain, type TaskRule, taskIcon, tasks } from '../tasks'

/** The tab of home where a goal is reached, if not the first. */
const TABS: Partial<Record<DrawnGoal, number>> = {
  come: 0,
  raise: HomeTab.heroes,
  inlay: HomeTab.heroes,
  inlayFine: HomeTab.heroes,
  spendGold: HomeTab.shop,
  spendDiamonds: HomeTab.shop,
  buy: HomeTab.shop,
}

function asking(goal: DrawnGoal, id: number, finishCount: number) {
  const { counts, info: info2 } = goals[goal]
  return {
    id,
    order: id,
    counts,
    finishCount,
    jumpType: TABS[goal] ?? HomeTab.home,
    task_achieventment_icon: taskIcon(goalDrawings[goal]),
    info: `task_title_${goal}` as const,
    info2,
  }
}

type OfDay = readonly [goal: DrawnGoal, count: number, prize: Drop]

const ofDay =
  (firstId: number, groupType: number) =>
  ([goal, count, prize]: OfDay, at: number): TaskRule => ({
    ...asking(goal, firstId + at, count),
    groupType,
    showType: TaskShow.daily,
    prize: [prize, item(DAILY_POINTS, 20)],
  })

const EVERY_DAY: OfDay[] = [
  ['come', 1, gold(100)],
  ['fight', 1, gold(150)],
  ['win', 3, diamonds(15)],
  ['open', 1, gold(150)],
]

/** Each day brings a few of these. */
const BY_CHANCE: OfDay[] = [
  ['summon', 60, gold(200)],
  ['merge', 25, gold(200)],
  ['kill', 200, gold(200)],
  ['cooperate', 1, diamonds(10)],
  ['wave', 10, diamonds(10)],
  ['spendGold', 500, diamonds(10)],
  ['buy', 1, gold(200)],
  ['earn', 500, rainbows(2)],
]

export const [dailyTasks, dailyPrizes] = tasks([
  ...EVERY_DAY.map(ofDay(811001, TaskGroup.daily)),
  ...BY_CHANCE.map(ofDay(811021, TaskGroup.random)),
])

const BOXES = [
  [40, gold(300)],
  [80, diamonds(20)],
  [120, rainbows(5)],
] as const
const FIRST_BOX_DROP = 711001

export const groups = rows(TaskGroupTableData, [{ id: TaskGroup.daily, boxItemID: DAILY_POINTS }])
export const boxes = rows(
  TaskBoxTableData,
  BOXES.map(([needBoxItemNum], at) => ({
    groupType: TaskGroup.daily,
    boxID: at + 1,
    needBoxItemNum,
    prizeID: FIRST_BOX_DROP + at,
  })),
)
export const boxPrizes = drops(
  BOXES.map(([, prize], at) => ({
    id: FIRST_BOX_DROP + at,
    sure: [prize],
    showNum: String(prize.dropNum),
    showType: { type: prize.dropType, itemId: prize.dropID },
  })),
)

/** By the number of adverts watched in a day. */
const STRIP = [
  [1, gold(100)],
  [3, diamonds(10)],
  [5, gold(400)],
  [7, diamonds(20)],
  [10, rainbows(5)],
] as const

export const [advertTasks, advertPrizes] = tasks(
  STRIP.map(([finishCount, prize], at) => ({
    id: 811041 + at,
    type: TaskType.advert,
    showType: TaskShow.advertStrip,
    groupType: TaskGroup.daily,
    counts: { deed: 'watchedAd' },
    finishCount,
    prize: [prize],
  })),
)

export const videoBox = rows(TimeBoxTableData, [
  { id: VIDEO_BOX, initNum: 1, maxNum: 5, dayNum: 5, cdTime: 10 * 60, prize: [diamonds(8)] },
])

const SIDE_BAR = 1012
const reported = { counts: 'client', finishCount: 1 } as const

export const [hostTasks, hostPrizes] = tasks([
  { id: SIDE_BAR, ...reported, groupType: TaskGroup.common, prize: [diamonds(50)] },
  ...[...new Set(Object.values(SHARE_TASKS))].map(showType => ({
    id: 811050 + showType,
    ...reported,
    showType,
    groupType: TaskGroup.daily,
    prize: [diamonds(5)],
  })),
])

type Chain = readonly [
  clientType: number,
  goal: DrawnGoal,
  counts: readonly number[],
  more?: Partial<TaskRule>,
]

const CHAINS: Chain[] = [
  [Achievement.fight, 'win', [1, 10, 50, 200, 1000]],
  [Achievement.fight, 'score', [100, 300, 600, 1000, 2100, 3000, 4000]],
  [Achievement.fight, 'kill', [500, 5000, 50_000]],
  [Achievement.fight, 'fight', [20, 100, 500], { conditionFinishLevel: 3 }],
  [Achievement.cooperation, 'cooperate', [1, 10, 50, 200]],
  [Achievement.cooperation, 'wave', [10, 20, 30, 35], { conditionFinishLevel: 3 }],
  [Achievement.hero, 'summon', [100, 1000, 10_000]],
  [Achievement.hero, 'merge', [50, 500, 5000]],
  [Achievement.hero, 'raise', [1, 10, 50, 150]],
  [Achievement.other, 'level', [5, 10, 20, 35, 50]],
  [Achievement.other, 'come', [3, 7, 30, 100]],
  [Achievement.other, 'open', [5, 50, 300]],
  [Achievement.other, 'earn', [5000, 50_000, 500_000]],
  [Achievement.other, 'spendDiamonds', [5000], { task_achieventment_IsHidden: 1 }],
  [Achievement.fight, 'league', [1, 10, 50], { functionTriggerId: FunctionId.goldLeague, conditionLevel: 3 }],
]

/** How many rune stones one team is to have, and of which quality at least. */
const INLAYS = [
  ['inlay', 1, 0],
  ['inlay', 5, 0],
  ['inlayFine', 5, 3],
] as const

const PHASES = [30, 100, 200, 400, 700, HONOUR_POINTS]

export const [achievements, achievementPrizes] = tasks([
  ...CHAINS.flatMap(([clientType, goal, counts, more], chain) =>
    inChain(
      counts.map((count, link) => ({
        ...asking(goal, 811100 + 10 * chain + link, count),
        clientType,
        showType: TaskShow.achievement,
        groupType: TaskGroup.common,
        prize: [diamonds(10 * (link + 1)), item(ACHIEVEMENT_POINTS, 10 * (link + 1))],
        ...more,
      })),
    ),
  ),
  ...inChain(
    INLAYS.map(([goal, finishParam1, finishParam3], at) => ({
      ...asking(goal, 811250 + at, finishParam1),
      type: TaskType.inlay,
      finishParam1,
      finishParam3,
      clientType: Achievement.hero,
      showType: TaskShow.achievement,
      groupType: TaskGroup.common,
      functionTriggerId: FunctionId.runeStones,
      prize: [diamonds(10 * (at + 1)), item(ACHIEVEMENT_POINTS, 10 * (at + 1))],
    })),
  ),
  ...PHASES.map((finishCount, at) => ({
    id: 811081 + at,
    order: at,
    clientType: Achievement.phase,
    groupType: TaskGroup.common,
    counts: { deed: 'gained', where: { item: ACHIEVEMENT_POINTS } } as const,
    finishCount,
    prize: [
      ...(finishCount === HONOUR_POINTS ? [item(HONOUR_BOARD)] : [gold(10 * finishCount)]),
      diamonds(finishCount / 2),
      rainbows(5 * (at + 1)),
    ],
  })),
])
