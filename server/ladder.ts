import type { Given } from '@/common/net/Message'
import { FightType } from '@/modules/battle/base/fightTypes'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { fight, type PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import type { PTCL_T_Information_Data } from '@/modules/protocol/role'
import { RoleScoreTableData, RoleScoreWinTableData } from '@/staticdata/leagues'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { attribute } from './attributes'
import { give, take } from './bag'
import { battleEnded } from './battleEnd'
import { dice } from './dice'
import { summed } from './drops'
import { abstractOf, type Fighter, type Tally } from './fighters'
import { tellInformation } from './information'
import { kept, keptDaily, type Role, tell } from './roles'
import { rowsOf } from './tables'
import { int64Of, mapOf } from './wire'

// Versus battles for trophies: what a role has won and lost, and how a match is settled.

export interface Match {
  readonly own: Fighter
  readonly robot: Fighter
}

export const ladderToday = keptDaily('ladderToday', () => ({
  battlesOfDay: 0,
  videoBonuses: 0,
  /** The last battle was won, and its video bonus is still to be had. */
  isBonusDue: false,
  /** The prize for sharing the first win: not earned yet, on offer, or taken or declined. */
  firstWin: 'none' as 'none' | 'offered' | 'settled',
}))

interface Ladder {
  tally: Tally
  /** Given out, and not yet settled. */
  open?: Match
}

/** Of one hero of the winner's deck. */
const CARDS_PER_WIN = 2

export const ladderOf = kept(
  'ladder',
  (): Ladder => ({
    tally: { winNum: 0, lostNum: 0, seriesWinNum: 0, seriesLostNum: 0 },
  }),
)

export function ladderInformation(role: Role): Given<PTCL_T_Information_Data> {
  const { tally } = ladderOf(role)
  const { battlesOfDay, videoBonuses, firstWin } = ladderToday(role)
  return {
    fightData: { typeData: mapOf([[FightType.ladder, { ...tally, additionalDayNum: videoBonuses }]]) },
    dailyBattleTimes: battlesOfDay,
    dayFirstIsWin: firstWin !== 'none',
    dayFirstWinNum: firstWin === 'settled' ? 1 : 0,
  }
}

/** Ends the open match, pays, and tells the balance. Without a report the player has left it: a defeat. */
export function settle(role: Role, match: Match, report?: PTCL_T_Fight_BattleReport): void {
  const ladder = ladderOf(role)
  const today = ladderToday(role)
  const bWin = !!report?.isWin && !report.giveupVsRobot
  ladder.open = undefined
  today.battlesOfDay++
  ladder.tally = counted(ladder.tally, bWin)
  today.isBonusDue = bWin
  if (bWin && today.firstWin === 'none') today.firstWin = 'offered'

  const isRewarded = today.battlesOfDay <= settings.daily_battle_reward_times.value
  const winner = bWin ? prizesOf(match.own, isRewarded) : prizesOf(match.robot, false)
  const lostDec = bWin ? lossOf(match.robot.score) : lossOf(attribute(role, Attr.ROLE_ATTR_SCORE))
  const added = battleEnded(role, { fightType: FightType.ladder, isWon: bWin, report })
  if (bWin) winner.prize = summed([...winner.prize, ...added])
  else take(role, lostDec)
  // Trophies must change in one step: home counts up from the number before the last change.
  give(role, bWin ? summed([...winner.prize, ...winner.seriesWinPrize]) : added)

  tellInformation(role)
  tell(role, fight.Role_FightBalance, {
    type: FightType.ladder,
    bWin,
    isNormalFinish: !!report,
    round: report?.fightRoleInfo.getObj(int64Of(match.own.id))?.round,
    battle: mapOf([[0, { winner, loster: { lostDec } }]]),
    roleInfo: mapOf([match.own, match.robot].map(each => [int64Of(each.id), deedsOf(each, report)])),
  })
}

const counted = (tally: Tally, isWon: boolean): Tally =>
  isWon
    ? { ...tally, winNum: tally.winNum + 1, seriesWinNum: tally.seriesWinNum + 1, seriesLostNum: 0 }
    : { ...tally, lostNum: tally.lostNum + 1, seriesLostNum: tally.seriesLostNum + 1, seriesWinNum: 0 }

const stepOf = (score: number): RoleScoreTableData =>
  rowsOf(RoleScoreTableData).findLast(({ id }) => id <= score)!

/** Past the day's rewarded battles only trophies are won. */
function prizesOf({ score, tally, heroes }: Fighter, isRewarded: boolean) {
  const { scoreLevel, winRobotPrize } = stepOf(score)
  const streak = rowsOf(RoleScoreWinTableData).findLast(
    row => row.scoreLevel === scoreLevel && row.winNum <= tally.seriesWinNum,
  )
  const granted = (drops: readonly Drop[]): Drop[] =>
    drops.filter(({ dropType, dropNum }) => dropNum > 0 && (isRewarded || dropType === DropType.score))
  return {
    prize: granted([...winRobotPrize, item(dice.anyOf(heroes).id, CARDS_PER_WIN)]),
    seriesWinPrize: granted(streak?.prize ?? []),
  }
}

/** Nobody loses more trophies than they have. */
const lossOf = (score: number): Drop[] =>
  stepOf(score)
    .loseRobotDec.map(drop => ({ ...drop, dropNum: Math.min(drop.dropNum, score) }))
    .filter(({ dropNum }) => dropNum > 0)

/** The report's figures are only shown; nothing is paid by them. */
function deedsOf(fighter: Fighter, report: PTCL_T_Fight_BattleReport | undefined) {
  const told = report?.fightRoleInfo.getObj(int64Of(fighter.id))
  const heros = fighter.heroes.map(({ id, uuid }) => {
    const damageTotal = told?.heros.getObj(int64Of(uuid))?.damageTotal ?? int64Of(0)
    return [int64Of(uuid), { heroID: id, damageTotal }] as const
  })
  return {
    roleAbstract: abstractOf(fighter, FightType.ladder),
    totalHarm: int64Of(heros.reduce((sum, [, hero]) => sum + hero.damageTotal.toBigInt(), 0n)),
    heros: mapOf(heros),
    typeMonster: told?.typeMonster,
  }
}
