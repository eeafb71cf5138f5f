import { FunctionOpenConditionTableData, FunctionOpenTableData } from '../../src/staticdata/home'
import { COPY_ARENA_TROPHIES, GOLD_LEAGUE_TROPHIES } from '../leagues'
import { functionPicture } from '../newFunctions'
import { rows } from '../rows'

const LEVELS = [2, 3, 5] as const
/** Of the most trophies ever: what has opened stays open. */
const SCORES = [100, 200, 300, 500, 700, 750, 850, 1000, 1250, 1500, 1750, 2000] as const

/** A condition's id is what it asks for: levels count below a hundred, trophies from there on. */
const always = { condition: 1 }
const atLevel = (level: (typeof LEVELS)[number]) =>
  ({ condition: level, noOpenTip: `function_open_level_${level}` }) as const
const atScore = (score: (typeof SCORES)[number], shownFrom: 0 | (typeof SCORES)[number] = 0) =>
  ({ condition: score, showCondition: shownFrom, noOpenTip: `function_open_score_${score}` }) as const

export const conditions = rows(FunctionOpenConditionTableData, [
  { id: always.condition },
  ...LEVELS.map(level => ({ id: level, levelMin: level })),
  ...SCORES.map(score => ({ id: score, maxScore: score })),
])

/** A new level announces those of its functions that have an `icon`. A function gets one when it is there to be used. */
export const functions = rows(FunctionOpenTableData, [
  { id: 1001, info: 'battles with friends', ...always },
  { id: 1005, info: 'extra reward for an ad after a battle', ...atScore(100) },
  { id: 1010, info: 'daily sign-in', ...atLevel(2), icon: functionPicture('signIn') },
  { id: 1012, info: 'gold league', ...atScore(GOLD_LEAGUE_TROPHIES, 500) },
  { id: 1013, info: 'copy arena', ...atScore(COPY_ARENA_TROPHIES) },
  { id: 1015, info: 'home tab 5', ...atScore(200) },
  { id: 1016, info: 'home tab 4, activities', ...atScore(100) },
  { id: 1017, info: 'co-operation', ...always },
  { id: 1037, info: 'guild', ...atScore(300) },
  { id: 1038, info: 'season challenge', ...atScore(1000, 500) },
  { id: 1040, info: 'month card', ...atLevel(5), icon: functionPicture('monthCard') },
  { id: 1041, info: 'chat', ...atLevel(3), icon: functionPicture('chat') },
  { id: 1042, info: 'king league', ...atScore(2000, 1000) },
  { id: 1048, info: 'legend gems', ...atScore(1500, 1000) },
  { id: 1049, info: 'duel match', ...atScore(850) },
  { id: 1051, info: 'gods and demons', ...atScore(1250) },
  { id: 1052, info: 'mythic plus', ...atScore(2000, 1000) },
  { id: 1053, info: 'skins in the mall', ...atScore(300) },
  { id: 1054, info: 'partners on the hero page', ...atScore(500) },
  { id: 1060, info: 'rune stones', ...atScore(1750, 1000) },
])
