import type { Given } from '@/common/net/Message'
import { NetMod } from '@/modules/battle/base/kinds'
import type { PTCL_S_Role_Fight_Reconnect } from '@/modules/protocol/login'
import { type Role, worldOf } from '../roles'
import { now } from '../time'
import { mapOf } from '../wire'
import { fightOf } from './Fight'
import { openMatchOf, seatOf } from './Match'
import { modeOf } from './Mode'
import { tellMissedEnd } from './missedEnd'
import { keptScene } from './scenes'
import { callOff, settle } from './settle'
import { inBanPick, resultOf } from './start'

// What a login finds of the role's last match.

/** A battle that nobody has played for so long is lost. */
const KEPT_SECONDS = 10 * 60
const NOTHING = { ret: 1 }

/** Tells what was missed, and settles a match that is over or given up; otherwise gives it, to be taken up again. */
export function fightToRestore(role: Role): Given<PTCL_S_Role_Fight_Reconnect> {
  tellMissedEnd(role)
  const match = openMatchOf(role)
  if (!match || inBanPick.has(match)) return NOTHING
  const seat = seatOf(match, role)
  const isLeft = modeOf(match).isNeverRestored || now() - match.seen > KEPT_SECONDS
  const fight = match.isTold && match.netMod === NetMod.online ? fightOf(worldOf(role), match) : undefined
  if (isLeft) fight?.leave(fight.postOf(seat))

  if (!match.isTold) callOff(role, match)
  else if (fight && seat.isWon !== undefined) fight.settle()
  else if (isLeft) settle(match, [role], () => false)
  else {
    fight?.connect(fight.postOf(seat))
    return { ...resultOf(match, role), robotFightScene: mapOf(fight ? [] : [[0, keptScene(match)]]) }
  }
  return NOTHING
}
