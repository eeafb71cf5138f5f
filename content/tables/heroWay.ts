/*
 * Builds a newcomer's tasks from four goals and the days of the way, along with the rewards for
 * collected stars. Every task pays stars and a prize of its own, and points to an extra drop.
 * Tasks, days and drops are joined by computed ids, so the same small functions must be used
 * wherever an id is needed.
 */
import { HERO_WAY_STAR, HERO_WAY_TASKS } from '../../src/modules/hero_ways/heroWay'
import { HeroLandBayTableData, HeroLandStarTableData } from '../../src/staticdata/heroes'
import { drops } from '../drops'
import { ClosetGood, fashions } from '../fashions'
import { goals } from '../goals'
import { legendGems } from '../legendGems'
import { Chest, diamonds, Good, gold, rainbows } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { tasks } from '../tasks'
import { upTo } from '../upTo'

// A newcomer's first week: the same four goals, a little further each day. Only the last rewards need trophies.

const STARS_PER_TASK = 2
/**
 * Each `by` list below has seven entries, so a setting above seven would leave later days without
 * a finishCount.
 */
const DAYS = upTo(settings.hero_way_max_day.value)

/**
 * The position of a goal is part of its task and drop ids, so reordering the goals changes what
 * those ids mean.
 */
const GOALS = [
  {
    ...goals.come,
    by: [1, 2, 3, 4, 5, 6, 7],
    prize: diamonds(20),
    extra: gold(200),
  },
  {
    ...goals.fight,
    by: [3, 7, 12, 18, 25, 33, 42],
    prize: gold(300),
    extra: item(ClosetGood.button, 5),
  },
  {
    ...goals.raise,
    by: [2, 5, 9, 14, 20, 26, 32],
    prize: item(Good.pith, 5),
    extra: item(ClosetGood.thread, 10),
  },
  {
    ...goals.score,
    by: [60, 150, 250, 380, 520, 680, 850],
    prize: rainbows(4),
    extra: rainbows(6),
  },
]

/**
 * Day 1 starts at 825110 and day 7 ends at 825173. The factor leaves room for ten goals a day
 * before ids run into the next day.
 */
const taskId = (day: number, goal: number): number => 825100 + 10 * day + goal
/**
 * Depends on the goal alone, so all days share four drops.
 */
const extraDrop = (goal: number): number => 725100 + goal

/**
 * Seven days of four tasks bring 56 stars. The last reward needs 54, so a player can miss just one
 * task and still get it.
 */
export const [dayTasks, dayPrizes] = tasks(
  DAYS.flatMap(day =>
    GOALS.map(({ info, counts, by, prize }, at) => ({
      id: taskId(day, at),
      showType: HERO_WAY_TASKS,
      info,
      counts,
      finishCount: by[day - 1],
      prize: [item(HERO_WAY_STAR, STARS_PER_TASK), prize],
      extraprizeID: extraDrop(at),
    })),
  ),
)

export const extraPrizes = drops(GOALS.map(({ extra }, at) => ({ id: extraDrop(at), sure: [extra] })))

export const days = rows(
  HeroLandBayTableData,
  DAYS.map(day => {
    // Both columns get this very array, so changing one in place would change the other.
    const ids = GOALS.map((_, at) => taskId(day, at))
    return { day, taskid: ids, clientTaskID: ids }
  }),
)

/**
 * Rewards 1 to 4 form group 1, and 5 to 8 form group 2.
 */
const REWARDS_PER_GROUP = 4
const rewards = (
  [
    [4, item(fashions[0].id)],
    [10, diamonds(100)],
    [16, item(fashions[2].id)],
    [24, item(Chest.golden)],
    [32, gold(3000)],
    [40, rainbows(50)],
    [48, item(legendGems[0].id)],
    [54, item(Chest.legend)],
  ] as const
).map(([NeedNum, prize], at) => ({ id: at + 1, NeedNum, prize, dropid: 725111 + at }))

/**
 * The prize is left out of the row, which only carries the dropid; starPrizes defines the goods
 * under the same id.
 */
export const starRewards = rows(
  HeroLandStarTableData,
  rewards.map(({ prize: _, ...row }) => ({
    ...row,
    NeedItemid: HERO_WAY_STAR,
    groupid: Math.ceil(row.id / REWARDS_PER_GROUP),
  })),
)

export const starPrizes = drops(rewards.map(({ dropid, prize }) => ({ id: dropid, sure: [prize] })))
