import type { Given } from '@/common/net/Message'
import { FightType } from '@/modules/battle/base/fightTypes'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { fight, type PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { role as messages, type PTCL_T_Information_Data } from '@/modules/protocol/role'
import { RoleScoreTableData, RoleScoreWinTableData } from '@/staticdata/leagues'
import { startOfDay } from '@/utils/localDay'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { attribute } from './attributes'
import { give, take } from './bag'
import { abstractOf, anyOf, type Fighter, type Tally } from './fighters'
import type { Player } from './player'
import { kept, type Role } from './roles'
import { rowsOf } from './tables'
import { int64Of, mapOf, now } from './wire'

// Versus battles for trophies: what a role has won and lost, and how a match is settled.

export interface Match {
  readonly own: Fighter
  readonly robot: Fighter
}

/** What begins anew each day. */
const newDay = () => ({
  battlesOfDay: 0,
  videoBonuses: 0,
  /** The last battle was won, and its video bonus is still to be had. */
  isBonusDue: false,
  /** The prize for sharing the first win: not earned yet, on offer, or taken or declined. */
  firstWin: 'none' as 'none' | 'offered' | 'settled',
})

interface Ladder extends ReturnType<typeof newDay> {
  tally: Tally
  /** The day that is counted, by its start. */
  day: number
  /** Given out, and not yet settled. */
  open?: Match
}

/** Of one hero of the winner's deck. */
const CARDS_PER_WIN = 2

const stored = kept(
  'ladder',
  (): Ladder => ({
    tally: { winNum: 0, lostNum: 0, seriesWinNum: 0, seriesLostNum: 0 },
    day: 0,
    ...newDay(),
  }),
)

export function ladderOf(role: Role): Ladder {
  const ladder = stored(role)
  const day = startOfDay(now() * 1000)
  return ladder.day === day ? ladder : Object.assign(ladder, { day, ...newDay() })
}

export function informationOf(role: Role): Given<PTCL_T_Information_Data> {
  const { tally, battlesOfDay, videoBonuses, firstWin } = ladderOf(role)
  return {
    fightData: { typeData: mapOf([[FightType.ladder, { ...tally, additionalDayNum: videoBonuses }]]) },
    dailyBattleTimes: battlesOfDay,
    dayFirstIsWin: firstWin !== 'none',
    dayFirstWinNum: firstWin === 'settled' ? 1 : 0,
  }
}

export const tellInformation = (player: Player): void =>
  player.send(messages.Role_SynInformationData, { information: informationOf(player.role) })

/** Ends the open match, pays, and tells the balance. Without a report the player has left it: a defeat. */
export function settle(player: Player, match: Match, report?: PTCL_T_Fight_BattleReport): void {
  const ladder = ladderOf(player.role)
  const bWin = !!report?.isWin && !report.giveupVsRobot
  ladder.open = undefined
  ladder.battlesOfDay++
  ladder.tally = counted(ladder.tally, bWin)
  ladder.isBonusDue = bWin
  if (bWin && ladder.firstWin === 'none') ladder.firstWin = 'offered'

  const isRewarded = ladder.battlesOfDay <= settings.daily_battle_reward_times.value
  const winner = bWin ? prizesOf(match.own, isRewarded) : prizesOf(match.robot, false)
  const lostDec = bWin ? lossOf(match.robot.score) : lossOf(attribute(player, Attr.ROLE_ATTR_SCORE))
  if (bWin) give(player, sumsOf([...winner.prize, ...winner.seriesWinPrize]))
  else take(player, lostDec)

  tellInformation(player)
  player.send(fight.Role_FightBalance, {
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
    prize: granted([...winRobotPrize, item(anyOf(heroes).id, CARDS_PER_WIN)]),
    seriesWinPrize: granted(streak?.prize ?? []),
  }
}

/** Nobody loses more trophies than they have. */
const lossOf = (score: number): Drop[] =>
  stepOf(score)
    .loseRobotDec.map(drop => ({ ...drop, dropNum: Math.min(drop.dropNum, score) }))
    .filter(({ dropNum }) => dropNum > 0)

/** Trophies must change in one step: home counts up from the number before the last change. */
function sumsOf(drops: readonly Drop[]): Drop[] {
  const sums = new Map<string, Drop>()
  for (const drop of drops) {
    const kind = `${drop.dropType} ${drop.dropID}`
    sums.set(kind, { ...drop, dropNum: drop.dropNum + (sums.get(kind)?.dropNum ?? 0) })
  }
  return [...sums.values()]
}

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
