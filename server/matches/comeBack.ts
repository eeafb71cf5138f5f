import type { Given } from '@/common/net/Message'
import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { NetMod } from '@/modules/battle/base/kinds'
import { login, type PTCL_S_Role_Fight_Reconnect } from '@/modules/protocol/login'
import { MatchRefusal } from '@/modules/protocol/match'
import type { Player } from '../player'
import { playerOf, type Role, worldOf } from '../roles'
import { logged, now } from '../time'
import { mapOf } from '../wire'
import type { World } from '../world'
import { type Fight, fightOf } from './Fight'
import { forgetMatch, isPerson, leaveMatch, type Match, matches, openMatchOf, roleAt, seatOf } from './Match'
import { modeOf } from './Mode'
import { tellMissedEnd } from './missedEnd'
import { endLeftMatch } from './robotBattles'
import { isUnseen, keptScene } from './scenes'
import { callOff } from './settle'
import { inBanPick, resultOf } from './start'

// What a login finds of the role's last match, and whoever asks for another one.

/** A battle that nobody has played for so long is lost. */
const KEPT_SECONDS = 10 * 60
export const NO_FIGHT = { ret: 1 }
/** A second tap may come behind the match that the first one has brought. */
const SURELY_LOST_SECONDS = 10

/** Tells what was missed, and settles a match that is over or given up; otherwise gives it, to be taken up again. */
export function fightToRestore(role: Role): Given<PTCL_S_Role_Fight_Reconnect> {
  tellMissedEnd(role)
  const match = openMatchOf(role)
  if (!match || inBanPick.has(match)) return NO_FIGHT
  const isLeft = modeOf(match).isNeverRestored || isForsaken(worldOf(role), match)
  if (hasEnded(role, match, isLeft)) return NO_FIGHT
  const fight = fightFor(role, match)
  fight?.attendance.connect(fight.postOf(seatOf(match, role)))
  return {
    ...resultOf(match, role),
    robotFightScene: mapOf(fight ? [] : [[0, keptScene(worldOf(role), match)]]),
  }
}

/**
 * For the refusal of another battle. Whoever asks for one from home has lost the way to their own, as when the fight server
 * could not be reached: they would search in vain for as long as it lasts. So they are led there.
 */
export function leadBack(player: Player, errorcode: number): void {
  const { made = 0 } = openMatchOf(player.role) ?? {}
  if (errorcode !== MatchRefusal.fightNotOver || now() - made < SURELY_LOST_SECONDS) return
  player.afterReply(() => {
    const fight = fightToRestore(player.role)
    if (fight !== NO_FIGHT) player.send(login.Role_Fight_Reconnect, fight)
  })
}

/** The role was just deleted: nobody comes back to its battle, and who is in it with them goes on. */
export function leaveForGood(role: Role): void {
  const match = openMatchOf(role)
  if (!match) return
  const fight = fightFor(role, match)
  fight?.giveUp(fight.postOf(seatOf(match, role)))
  leaveMatch(role, match)
}

/** Settles the matches of players who have stayed away since the server's last process. */
export function settleForsaken(world: World): void {
  for (const match of matches(world).filter(each => isForsaken(world, each)))
    logged('A battle that was left', () => settleLeft(world, match))
}

function settleLeft(world: World, match: Match): void {
  const roles = match.seats.flatMap(seat => (seat.isSettled ? [] : (roleAt(world, seat) ?? [])))
  if (inBanPick.has(match) || roles.some(playerOf)) return
  for (const role of roles) hasEnded(role, match, true)
  // All who are left in it have deleted their roles.
  if (!roles.length) forgetMatch(world, match)
}

/** It was being played when the server went down. */
const isCutOff = ({ pause }: World, { seen }: Match): boolean =>
  seen < pause.until && Math.abs(pause.since - seen) <= KEPT_SECONDS

/** Nobody can play while the server is gone. */
const isForsaken = (world: World, match: Match): boolean =>
  now() - (isCutOff(world, match) ? world.pause.until : match.seen) > KEPT_SECONDS

/** The server has broken it off before its verdict, and nobody is to lose by that. */
function isUndone(world: World, match: Match): boolean {
  const { mode, paysToTheEnd } = FIGHT_RULES[match.fightType] ?? {}
  const isDuel = mode === 'versus'
  if (!isCutOff(world, match) || match.seats.some(({ isWon }) => isWon !== undefined)) return false
  // Whoever comes back too late can't go on, and would have lost. Partners are paid for what they had done.
  if (isForsaken(world, match)) return isDuel || !!paysToTheEnd
  // After a long pause rivals come back at different times, and the first would win against nobody.
  return isDuel && match.seats.every(isPerson) && world.pause.until - world.pause.since > KEPT_SECONDS
}

const fightFor = (role: Role, match: Match): Fight | undefined =>
  match.isTold && match.netMod === NetMod.online ? fightOf(worldOf(role), match) : undefined

/** Sees to it that the role is paid, if the match is over for it. */
function hasEnded(role: Role, match: Match, isLeft: boolean): boolean {
  const seat = seatOf(match, role)
  if (isUndone(worldOf(role), match)) {
    callOff(role, match)
    return true
  }
  const fight = fightFor(role, match)
  if (isLeft) fight?.leave(fight.postOf(seat))
  // A lesson that is broken off was none.
  if (!match.isTold || modeOf(match).isNeverRestored || (isLeft && isUnseen(match))) callOff(role, match)
  else if (fight && seat.isWon !== undefined) fight.ending.settle()
  else if (isLeft) endLeftMatch(role, match)
  else return false
  return true
}
