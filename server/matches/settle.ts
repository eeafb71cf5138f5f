import type { PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { battleEnded } from '../battleEnd'
import { tellFeatures } from '../features'
import { abstractOf, type Fighter } from '../fighters'
import { logFight } from '../fightLog'
import { tellInformation } from '../information'
import type { Role } from '../roles'
import { int64Of, mapOf } from '../wire'
import { leaveMatch, type Match, otherOf, seatOf } from './Match'
import { modeOf } from './Mode'
import { tellEnd } from './missedEnd'
import { count, tallyOf } from './tallies'

declare module '../features' {
  interface Feature {
    /** A match has ended for the role, and is paid. */
    matchSettled?: (role: Role, match: Match, isWon: boolean) => void
  }
}

/** Ends the match for one role: counts it, has the mode pay, and tells the balance. A second call does nothing. */
export function settle(role: Role, match: Match, hasWon: boolean, report?: PTCL_T_Fight_BattleReport): void {
  const { fightType, seats, wave } = match
  const own = seatOf(match, role)
  if (own.isSettled) return
  const isWon = modeOf(match).judge?.(own, report) ?? hasWon
  leaveMatch(role, match)
  count(tallyOf(role, fightType), isWon)
  const hasFought = isWon || (!!report && !own.hasGivenUp)
  const outcome = { fightType, isWon, hasFought, report }
  const prizes = battleEnded(role, outcome)
  const paid = modeOf(match).settle(role, {
    ...outcome,
    match,
    own,
    other: otherOf(match, own),
    wave,
    prizes,
  })
  const deeds = seats.map(({ fighter }) => deedsOf(fighter, fightType, report))
  logFight(
    role,
    match,
    isWon,
    deeds.map(({ totalHarm }) => totalHarm.toNumber()),
  )
  tellFeatures('matchSettled', role, match, isWon)
  tellInformation(role)
  tellEnd(role, {
    type: fightType,
    bWin: isWon,
    isNormalFinish: !!report,
    round: wave,
    roleInfo: mapOf(seats.map(({ fighter }, at) => [int64Of(fighter.id), deeds[at]])),
    ...paid,
  })
}

/** The battle never began, so it counts for nothing. */
export function callOff(role: Role, match: Match): void {
  const own = seatOf(match, role)
  if (own.isSettled) return
  leaveMatch(role, match)
  modeOf(match).refund?.(role, own)
  tellInformation(role)
}

/** Against a great boss, harm is what that has lost. */
function deedsOf(fighter: Fighter, fightType: number, report: PTCL_T_Fight_BattleReport | undefined) {
  const told = report?.fightRoleInfo.getObj(int64Of(fighter.id))
  const heros = fighter.heroes.map(({ id, uuid }) => {
    const damageTotal = told?.heros.getObj(int64Of(uuid))?.damageTotal ?? int64Of(0)
    return [int64Of(uuid), { heroID: id, damageTotal }] as const
  })
  return {
    roleAbstract: abstractOf(fighter, fightType),
    totalHarm:
      told?.sociatyWarBoss.getObj(0)?.decHP ??
      int64Of(heros.reduce((sum, [, hero]) => sum + hero.damageTotal.toBigInt(), 0n)),
    heros: mapOf(heros),
    typeMonster: told?.typeMonster,
  }
}
