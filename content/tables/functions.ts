import { EntranceId } from '../../src/modules/homepage/areabtn/EntranceId'
import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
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

/**
 * A new level announces those of its functions that have an `icon`. A function gets one when it is there to be used. What
 * gives something asks for a level: co-op and defeats bring no trophies.
 */
export const functions = rows(FunctionOpenTableData, [
  { id: FunctionId.friendBattles, ...always },
  { id: FunctionId.videoBonus, ...atLevel(3) },
  { id: FunctionId.signIn, ...atLevel(2), icon: functionPicture('signIn') },
  { id: FunctionId.goldLeague, ...atScore(GOLD_LEAGUE_TROPHIES, 500) },
  { id: FunctionId.copyArena, ...atScore(COPY_ARENA_TROPHIES) },
  { id: FunctionId.patrol, ...atLevel(3), icon: functionPicture('patrol') },
  { id: FunctionId.activities, ...atLevel(3), icon: functionPicture('modes') },
  { id: FunctionId.cooperation, ...always },
  { id: FunctionId.guild, ...atLevel(5), icon: functionPicture('guild') },
  { id: FunctionId.seasonChallenge, ...atScore(1000, 500) },
  { id: FunctionId.monthCard, ...atLevel(5) },
  { id: FunctionId.chat, ...atLevel(3), icon: functionPicture('chat') },
  { id: FunctionId.kingLeague, ...atScore(2000, 1000) },
  { id: FunctionId.legendGems, ...atScore(1500, 1000) },
  { id: FunctionId.duelMatch, ...atScore(850) },
  { id: FunctionId.godVsDemon, ...atScore(1250) },
  { id: FunctionId.mythicPlus, ...atScore(2000, 1000) },
  { id: FunctionId.skinShop, ...atLevel(5) },
  { id: FunctionId.partners, ...atScore(500) },
  { id: FunctionId.runeStones, ...atScore(1750, 1000) },
  { id: EntranceId.friends, ...atLevel(3), icon: functionPicture('friends') },
])
