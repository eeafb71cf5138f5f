import { FightType } from '@/modules/battle/base/fightTypes'
import { GemRight } from '@/modules/herocultivatemain/legendstone/gemRights'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { RoleScoreTableData, RoleScoreWinTableData } from '@/staticdata/leagues'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { attribute } from '../attributes'
import { give, take } from '../bag'
import { dailyWinPrizeOf } from '../dailyWin'
import { dice } from '../dice'
import { summed } from '../drops'
import { averageLevel, type Fighter, robotFor } from '../fighters'
import { ladderToday } from '../ladder'
import { gemPrize } from '../legendGems'
import { isPerson } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { monthCardWinPrize } from '../monthCards'
import { partnerPrize } from '../partners'
import { rowsOf } from '../tables'
import { encouragement, withFightSpeed } from '../versus'
import { mapOf } from '../wire'

/** Of one hero of the winner's deck. */
const CARDS_PER_WIN = 2

/** What the heroes of most players have reached with so many trophies. */
const usualLevel = (score: number): number => 1 + Math.floor(Math.sqrt(score) / 6)

/** Versus battles for trophies. */
export default {
  fightType: FightType.ladder,
  hasQueue: true,
  ...withFightSpeed,

  /** Its heroes are never ahead of the player's, and stay behind those that have grown fast. */
  fillIn: ({ fighter }) => robotFor(fighter, Math.min(averageLevel(fighter), usualLevel(fighter.score))),

  settle(role, { isWon, own, other, prizes }) {
    const today = ladderToday(role)
    today.battlesOfDay++
    today.isBonusDue = isWon
    if (isWon && today.firstWin === 'none') today.firstWin = 'offered'

    const isRewarded = isWon && today.battlesOfDay <= settings.daily_battle_reward_times.value
    const isRobot = !isPerson(other!)
    const winner = prizesOf((isWon ? own : other!).fighter, isRobot, isRewarded)
    const lostDec = lossOf(isWon ? other!.fighter.score : attribute(role, Attr.ROLE_ATTR_SCORE), isRobot)
    const byCard = isWon ? monthCardWinPrize(role) : []
    const dailyWinPrize = isRewarded ? dailyWinPrizeOf(role, winner.prize) : []
    const isEncouraged = isWon && encouragement(role).isDue
    const encouragePrize = isEncouraged ? [...stepOf(own.fighter.score).encouragePrize] : []
    if (isEncouraged) encouragement(role).isDue = false
    const legendGemPrize = isRewarded ? gemPrize(role, GemRight.victory) : []
    const companionPrize = isRewarded ? partnerPrize(role) : []
    if (isWon) winner.prize = summed([...winner.prize, ...prizes])
    else take(role, lostDec)
    // Trophies must change in one step: home counts up from the number before the last change.
    give(
      role,
      isWon
        ? summed([
            ...winner.prize,
            ...winner.seriesWinPrize,
            ...dailyWinPrize,
            ...encouragePrize,
            ...legendGemPrize,
            ...companionPrize,
            ...byCard,
          ])
        : prizes,
    )
    return {
      battle: mapOf([
        [
          0,
          {
            winner: {
              ...winner,
              dailyWinPrize,
              encouragePrize,
              legendGemPrize,
              companionPrize,
              monthCardWinPrize: byCard,
            },
            loster: { lostDec, prize: isWon ? [] : summed(prizes) },
          },
        ],
      ]),
    }
  },
} satisfies Mode

const stepOf = (score: number): RoleScoreTableData =>
  rowsOf(RoleScoreTableData).findLast(({ id }) => id <= score)!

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

/** Nobody loses more trophies than they have. */
const lossOf = (score: number, isRobot: boolean): Drop[] =>
  stepOf(score)
    [isRobot ? 'loseRobotDec' : 'loseDec'].map(drop => ({ ...drop, dropNum: Math.min(drop.dropNum, score) }))
    .filter(({ dropNum }) => dropNum > 0)
