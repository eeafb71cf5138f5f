import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import type { PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { attribute } from '../attributes'
import { battleEnded } from '../battleEnd'
import { beginWorldDay } from '../days'
import { followEvents } from '../events/course'
import { tellFeatures } from '../features'
import { abstractOf, type Fighter } from '../fighters'
import { logFight } from '../fightLog'
import { tellInformation } from '../information'
import { renewPages } from '../openPages'
import { isOnline, type Role, worldOf } from '../roles'
import { endTasks } from '../tasks'
import { medalsWon } from '../themeBox'
import { asAt, dayOf, isRecalling, now, startOf } from '../time'
import { int64Of, mapOf } from '../wire'
import type { World } from '../world'
import { leaveMatch, type Match, otherOf, roleAt, seatOf } from './Match'
import { modeOf } from './Mode'
import { tellEnd } from './missedEnd'
import { count, tallyOf } from './tallies'

declare module '../features' {
  interface Feature {
    /** A match has ended for the role, and is paid. */
    matchSettled?: (role: Role, match: Match, isWon: boolean) => void
  }
}

/** Ends the match for these of its roles. Their balances tell what each of them got. A second call does nothing. */
export function settle(
  match: Match,
  roles: readonly Role[],
  hasWon: (role: Role) => boolean,
  report?: PTCL_T_Fight_BattleReport,
): void {
  // A battle may end by itself after midnight, when nobody else is there: what was done until then is paid first.
  if (roles.length && !isRecalling()) beginWorldDay(worldOf(roles[0]))
  const ends = roles
    // What the winner gets also stands on the loser's screen.
    .toSorted((a, b) => Number(hasWon(b)) - Number(hasWon(a)))
    .filter(role => !seatOf(match, role).isSettled)
    .map(role => ({ role, balance: balanceOf(role, match, hasWon(role), report) }))
  const medals = new Map(ends.map(({ role, balance }) => [role.id, medalsWon(role, balance)]))
  for (const { role, balance } of ends) {
    const players = balance.deeds.map(each => ({ ...each, medals: medals.get(each.id) ?? -1 }))
    tellEnd(role, { ...balance, roleInfo: mapOf(players.map(each => [int64Of(each.id), each])) })
  }
  for (const { role } of ends) renewPages(role)
}

/** A season may have ended since the battle began, and with it the trophies of that time. */
function renewScores({ seats }: Match, world: World): void {
  for (const seat of seats) {
    const role = seat.isSettled ? undefined : roleAt(world, seat)
    if (role) seat.fighter = { ...seat.fighter, score: attribute(role, Attr.ROLE_ATTR_SCORE) }
  }
}

/** Tasks that have ended since the battle began have waited for it. */
function leave(role: Role, match: Match): void {
  const evening = startOf(dayOf(match.made) + 1) - 1
  leaveMatch(role, match)
  // Whoever is away is still on that evening.
  if (evening < now() && isOnline(role)) asAt(evening, () => endTasks(role))
}

/** Counts the match for one role, and has the mode pay. */
function balanceOf(role: Role, match: Match, hasWon: boolean, report?: PTCL_T_Fight_BattleReport) {
  const { fightType, seats, wave } = match
  const own = seatOf(match, role)
  renewScores(match, worldOf(role))
  const isWon = modeOf(match).judge?.(own, report) ?? hasWon
  count(tallyOf(role, fightType), isWon)
  const hasFought = isWon || (!!report && (!own.hasGivenUp || isPaidByWave(match)))
  const outcome = { fightType, isWon, hasFought, report, wave, begun: match.made ?? match.begun }
  const prizes = battleEnded(role, outcome)
  leave(role, match)
  const paid = modeOf(match).settle(role, {
    ...outcome,
    match,
    own,
    other: otherOf(match, own),
    prizes,
  })
  const deeds = seats.map(({ fighter }) => deedsOf(fighter, fightType, report))
  logFight(
    role,
    match,
    isWon,
    deeds.map(({ totalHarm }) => totalHarm.toNumber()),
  )
  followEvents(role)
  tellFeatures('matchSettled', role, match, isWon)
  tellInformation(role)
  return {
    type: fightType,
    bWin: isWon,
    isNormalFinish: !!report,
    round: wave,
    deeds,
    ...paid,
  }
}

/** Partners are paid for what they have held, so their battle counts, however it ends. */
const isPaidByWave = ({ fightType, wave }: Match): boolean => {
  const { mode, paysToTheEnd } = FIGHT_RULES[fightType] ?? {}
  return mode === 'cooperation' && !paysToTheEnd && wave > 0
}

/** The battle never began, so it counts for nothing. */
export function callOff(role: Role, match: Match): void {
  const own = seatOf(match, role)
  if (own.isSettled) return
  renewScores(match, worldOf(role))
  leave(role, match)
  modeOf(match).refund?.(role, own)
  followEvents(role)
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
    id: fighter.id,
    roleAbstract: abstractOf(fighter, fightType),
    totalHarm:
      told?.sociatyWarBoss.getObj(0)?.decHP ??
      int64Of(heros.reduce((sum, [, hero]) => sum + hero.damageTotal.toBigInt(), 0n)),
    heros: mapOf(heros),
    typeMonster: told?.typeMonster,
  }
}
