import type { Given } from '@/common/net/Message'
import { FightType } from '@/modules/battle/base/fightTypes'
import { GemRight } from '@/modules/herocultivatemain/legendstone/gemRights'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import type { PTCL_T_FightBalance_Loser, PTCL_T_FightBalance_Winner } from '@/modules/protocol/fight'
import { RoleScoreTableData, RoleScoreWinTableData } from '@/staticdata/leagues'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { attribute } from '../attributes'
import { give, take } from '../bag'
import { dailyWinPrizeOf } from '../dailyWin'
import { dice } from '../dice'
import { summed } from '../drops'
import { averageLevel, type Fighter, robotFor } from '../fighters'
import { endOffers, ladderToday } from '../ladder'
import { gemPrize } from '../legendGems'
import { isPerson, type Match } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { monthCardWinPrize } from '../monthCards'
import { partnerPrize } from '../partners'
import type { Role } from '../roles'
import { rowsOf } from '../tables'
import { amongEquals, encouragement, withFightSpeed } from '../versus'
import { mapOfOne } from '../wire'

/** Of one hero of the winner's deck. */
const CARDS_PER_WIN = 2
/**
 * The share of a victory's experience that a loser gets: for each wave held, and at most. So players who never win still rise, and
 * see the rest of the game; but losing on purpose doesn't pay.
 */
const LESSON = { ofWave: 1 / 6, most: 1 / 3 }

/** What the heroes of most players have reached with so many trophies, as `npm run month` tells. */
export const usualLevel = (score: number): number => 1 + Math.round(Math.sqrt(score) / 5)

/** The trophies that a match has brought its winner, by the lines of the end screen. The loser's shows them too. */
const trophiesWon = new WeakMap<Match, Given<PTCL_T_FightBalance_Winner>>()

const trophiesIn = (drops: readonly Drop[]): Drop[] =>
  drops.filter(({ dropType }) => dropType === DropType.score)

/** Versus battles for trophies. */
export default {
  fightType: FightType.ladder,
  hasQueue: true,
  ...withFightSpeed,
  ...amongEquals,

  /** Its heroes are never ahead of the player's, and stay behind those that have grown fast. */
  fillIn: ({ fighter }: { readonly fighter: Fighter }) =>
    robotFor(fighter, Math.min(averageLevel(fighter.heroes), usualLevel(fighter.score))),

  settle(role, { match, isWon, hasFought, wave, own, other, prizes }) {
    const today = ladderToday(role)
    today.battlesOfDay++
    const isRewarded = today.battlesOfDay <= settings.daily_battle_reward_times.value
    if (isWon && today.firstWin === 'none') today.firstWin = 'offered'
    Object.assign(endOffers(role), { video: isWon, share: today.firstWin === 'offered' })

    const isRobot = !isPerson(other!)
    const lostDec = lossOf(isWon ? other!.fighter.score : attribute(role, Attr.ROLE_ATTR_SCORE), isRobot)
    if (!isWon) {
      const lesson = hasFought && isRewarded ? experienceOfLoss(own.fighter, wave) : []
      const prize = summed([...lesson, ...prizes])
      take(role, lostDec)
      give(role, prize)
      const winner = trophiesWon.get(match) ?? prizesOf(other!.fighter, isRobot, false)
      return balance(winner, { lostDec, prize })
    }
    const won = allPrizesOf(role, own.fighter, isRobot, isRewarded, prizes)
    trophiesWon.set(
      match,
      Object.fromEntries(Object.entries(won).map(([line, drops]) => [line, trophiesIn(drops)])),
    )
    // Trophies must change in one step: home counts up from the number before the last change.
    give(role, summed(Object.values(won).flat()))
    return balance(won, { lostDec })
  },
} satisfies Mode

/** The end screen shows either player what both have won and lost. */
const balance = (
  winner: Given<PTCL_T_FightBalance_Winner>,
  loster: Given<PTCL_T_FightBalance_Loser>,
): ReturnType<Mode['settle']> => ({ battle: mapOfOne({ winner, loster }) })

const stepOf = (score: number): RoleScoreTableData =>
  rowsOf(RoleScoreTableData).findLast(({ id }) => id <= score)!

/** What a victory brings, by the lines of the end screen. `more` is what other features add. */
function allPrizesOf(
  role: Role,
  fighter: Fighter,
  isRobot: boolean,
  isRewarded: boolean,
  more: readonly Drop[],
) {
  const { prize, seriesWinPrize } = prizesOf(fighter, isRobot, isRewarded)
  const isEncouraged = encouragement(role).isDue
  encouragement(role).isDue = false
  return {
    prize: summed([...prize, ...more]),
    seriesWinPrize,
    dailyWinPrize: isRewarded ? dailyWinPrizeOf(role, prize) : [],
    encouragePrize: isEncouraged ? stepOf(fighter.score).encouragePrize : [],
    legendGemPrize: isRewarded ? gemPrize(role, GemRight.victory) : [],
    companionPrize: isRewarded ? partnerPrize(role) : [],
    monthCardWinPrize: monthCardWinPrize(role),
  }
}

/** Past the day's rewarded battles only trophies are won. */
function prizesOf({ score, tally, heroes }: Fighter, isRobot: boolean, isRewarded: boolean) {
  const { scoreLevel, winPrize, winRobotPrize } = stepOf(score)
  const streak = rowsOf(RoleScoreWinTableData).findLast(
    row => row.scoreLevel === scoreLevel && row.winNum <= tally.seriesWinNum,
  )
  const granted = (drops: readonly Drop[]): Drop[] =>
    drops.filter(({ dropType, dropNum }) => dropNum > 0 && (isRewarded || dropType === DropType.score))
  return {
    prize: granted([...(isRobot ? winRobotPrize : winPrize), item(dice.anyOf(heroes).id, CARDS_PER_WIN)]),
    seriesWinPrize: granted(streak?.prize ?? []),
  }
}

function experienceOfLoss({ score }: Fighter, waves: number): Drop[] {
  const share = Math.min(LESSON.most, waves * LESSON.ofWave)
  return stepOf(score)
    .winPrize.filter(({ dropType }) => share > 0 && dropType === DropType.experience)
    .map(drop => ({ ...drop, dropNum: Math.ceil(drop.dropNum * share) }))
}

/** Nobody loses more trophies than they have. */
const lossOf = (score: number, isRobot: boolean): Drop[] =>
  stepOf(score)
    [isRobot ? 'loseRobotDec' : 'loseDec'].map(drop => ({ ...drop, dropNum: Math.min(drop.dropNum, score) }))
    .filter(({ dropNum }) => dropNum > 0)
