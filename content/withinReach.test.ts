import { expect, test } from 'vitest'
import { Lesson } from '@/modules/game_apprentice/apprenticeRules'
import { Honour, SeasonTask } from '@/modules/homepage/season/seasonRules'
import type { Drop } from '@/modules/item_datas/itemKinds'
import {
  ActivityBingoLuckDrawTableData,
  ActivityBingoLuckDrawTotalNumPrizeTableData,
  ActivityBraveTreasureDrawNumPrizeTableData,
  ActivityBraveTreasureTableData,
  ActivityWishingPoolTableData,
} from '@/staticdata/activityDraws'
import {
  ActivityLayerTaskTableData,
  ActivityLuckyTroupeRoundTableData,
  ActivityLuckyTroupeStagePrizeTableData,
} from '@/staticdata/activityLayers'
import { ActivityBattlePassLevelTableData } from '@/staticdata/activityMatches'
import { ExchangeTableData } from '@/staticdata/events'
import { NewGrowthFundTableData } from '@/staticdata/funds'
import { CoopRationRoundTableData, CooprationActivityChallengeTableData } from '@/staticdata/matches'
import { ApprenticeTaskInfoTableData } from '@/staticdata/player'
import { ThemeBoxLevelTableData } from '@/staticdata/shop'
import { rowOf, rowsOf } from '../server/tables'
import { taskRules } from '../server/tasks'
import { allEvents } from './allEvents'
import { stageFor } from './calendar'
import type { GameEvent, Kind } from './gameEvent'
import { passEditions, passTasks } from './passes'
import { SEASON_DAYS } from './seasons'
import { settings } from './settings'

// What comes to players who are there every day, win three battles, take all that is free, and buy nothing.

const WEEK = 7
const WINS = 3
/** Whoever misses a goal by less than this share was led to believe in it. */
const JUST = 1.15

interface Goals {
  readonly coin: Drop
  /** The coins that each takes in all. */
  readonly steps: readonly { readonly need: number; readonly prize: readonly Drop[] }[]
}

const goalsOf: Partial<Record<Kind, (id: number) => Goals>> = {
  BINGOLUCKDRAW: id => ({
    coin: rowsOf(ActivityBingoLuckDrawTableData).find(row => row.id === id)!.commonCost[0],
    steps: rowsOf(ActivityBingoLuckDrawTotalNumPrizeTableData)
      .filter(row => row.activityID === id)
      .map(row => ({ need: row.condTotalDrawNum, prize: row.prizes })),
  }),
  BRAVE_TREASURE: id => ({
    coin: rowsOf(ActivityBraveTreasureTableData).find(row => row.activityID === id)!.cost[0],
    steps: rowsOf(ActivityBraveTreasureDrawNumPrizeTableData)
      .filter(row => row.activityID === id)
      .map(row => ({ need: row.drawNum, prize: row.prize })),
  }),
  LUCKYTROUPE: id => ({
    coin: rowsOf(ActivityLuckyTroupeRoundTableData).find(row => row.roundGroup === id)!.cost[0],
    steps: rowsOf(ActivityLuckyTroupeStagePrizeTableData)
      .filter(row => row.activityid === id)
      .map(row => ({ need: row.count, prize: row.prize })),
  }),
  WISHINGPOOL(id) {
    const rounds = rowsOf(ActivityWishingPoolTableData).filter(row => row.activityid === id)
    const price = ({ costItem, prize }: (typeof rounds)[number]) => costItem[0].dropNum * prize.length
    return {
      coin: rounds[0].costItem[0],
      steps: rounds.map((_, at) => ({
        need: rounds.slice(0, at + 1).reduce((sum, round) => sum + price(round), 0),
        prize: [],
      })),
    }
  },
}

/** With `buys`, also those that are sold for diamonds. */
function coinsOfWeek(
  { kind, param1 = 0, parts = [], ...event }: GameEvent,
  coin: Drop,
  buys: boolean,
): number {
  const coinsIn = (drops: readonly Drop[] = []) =>
    drops.reduce((sum, { dropID, dropNum }) => sum + (dropID === coin.dropID ? dropNum : 0), 0)
  const freeDraws = kind === 'BRAVE_TREASURE' ? param1 : 0
  const coins = [event, ...parts].flatMap(({ perWin, tasks = [], gears = [], goods = [], daily }) => [
    perWin ? WEEK * Math.min(perWin.times, WINS) * coinsIn(perWin.prize) : 0,
    ...tasks.map(({ renews, prize }) => (renews ? WEEK * coinsIn(prize) : 0)),
    ...gears.map(({ money, cost, prize, times = 1 }) =>
      money || (cost && !buys) ? 0 : (daily ? WEEK : 1) * times * coinsIn(prize),
    ),
    ...goods.map(({ goods, daily = 0 }) => (buys ? WEEK * daily * coinsIn([goods]) : 0)),
  ])
  return coins.reduce((sum, each) => sum + each, WEEK * freeDraws)
}

test.each([false, true])('no goal of a draw lies just beyond a week of coins, bought ones: %s', buys => {
  const missed = allEvents.flatMap(event => {
    const { coin, steps } = goalsOf[event.kind]?.(event.id) ?? { steps: [] }
    if (!coin) return []
    let coins = coinsOfWeek(event, coin, buys)
    expect(coins, `${event.id}`).toBeGreaterThan(0)
    return steps.flatMap(({ need, prize }) => {
      if (need <= coins)
        coins += prize.reduce((sum, { dropID, dropNum }) => sum + (dropID === coin.dropID ? dropNum : 0), 0)
      return need > coins && need < JUST * coins ? { id: event.id, need, coins } : []
    })
  })
  expect(missed).toEqual([])
})

test("a pass's last level is reached without buying any, and with any one of its larger tasks undone", () => {
  for (const edition of passEditions) {
    const tasks = passTasks(edition).filter(([, , isAdvanced]) => !isAdvanced)
    const all = tasks.reduce((sum, [{ renews }, exp]) => sum + (renews ? WEEK * exp : exp), 0)
    const undone = Math.max(...tasks.map(([{ renews }, exp]) => (renews ? 0 : exp)))
    const levels = rowsOf(ActivityBattlePassLevelTableData).filter(row => row.activityID === edition.id)
    const needed = levels.reduce((sum, { maxExp }) => sum + maxExp, 0)
    expect(all - undone, `${edition.id}`).toBeGreaterThanOrEqual(needed)
  }
})

test('no goal asks for more waves of co-op than the best pairs hold', () => {
  const MOST_WAVES = 36
  const asked = [
    ...taskRules.map(({ id, counts, finishCount }) => ({
      id,
      waves: typeof counts === 'object' && counts.deed === 'reachedWave' ? finishCount : 0,
    })),
    ...rowsOf(NewGrowthFundTableData).map(({ activityID: id, condRound: waves }) => ({ id, waves })),
    ...rowsOf(CooprationActivityChallengeTableData).map(({ id, neednum: waves }) => ({ id, waves })),
  ]
  expect(asked.filter(({ waves }) => waves > MOST_WAVES)).toEqual([])
})

test('whoever never wins comes past every task that opens something else, and to every event', () => {
  const goalOf = (id: number) => JSON.stringify(taskRules.find(rule => rule.id === id)!.counts)
  const opening = [
    ...taskRules.flatMap(({ id, nextTask = [] }) =>
      nextTask.some(next => goalOf(next) !== goalOf(id)) ? id : [],
    ),
    ...rowsOf(ActivityLayerTaskTableData).flatMap(({ tasks }) => tasks),
    ...rowsOf(ApprenticeTaskInfoTableData).flatMap(({ taskType, taskID }) =>
      taskType === Lesson.required ? taskID : [],
    ),
  ]
  expect(opening.length).toBeGreaterThan(20)
  expect(opening.filter(id => /"(won|reachedScore)"/.test(goalOf(id)))).toEqual([])

  const late = allEvents.filter(({ when, startsAt = stageFor(when) }) => startsAt.trophies && !startsAt.orDay)
  expect(late.map(({ id }) => id)).toEqual([])
})

test('a season of battles leads through all levels of its track', () => {
  const { theme_medal_battle_win: win, theme_medal_battle_fail: loss } = settings
  const ofDay = WINS * win.value + loss.value + rowOf(CoopRationRoundTableData, 20)!.dropThemeMedal
  const levels = rowsOf(ThemeBoxLevelTableData)
  for (const box of new Set(levels.map(({ boxID }) => boxID))) {
    const before = levels.filter(({ boxID }) => boxID === box).slice(0, -1)
    const medals = before.reduce((sum, { maxExp }) => sum + maxExp, 0)
    expect(SEASON_DAYS * ofDay, `${box}`).toBeGreaterThanOrEqual(medals)
  }
})

test("the season's tasks and its first feats pay for the dearest good of its shop", () => {
  const FIRST_FEATS = [1500, 20]
  const coins = taskRules
    .filter(
      ({ showType, finishCount }) =>
        showType === SeasonTask.challenge ||
        (showType === SeasonTask.achievement && FIRST_FEATS.includes(finishCount)),
    )
    .flatMap(({ prize = [] }) => prize)
    .reduce((sum, { dropID, dropNum }) => sum + (dropID === Honour.coin ? dropNum : 0), 0)
  const prices = rowsOf(ExchangeTableData)
    .flatMap(({ commonCost }) => commonCost)
    .filter(({ dropID }) => dropID === Honour.coin)
  expect(coins).toBeGreaterThanOrEqual(Math.max(...prices.map(({ dropNum }) => dropNum)))
})
