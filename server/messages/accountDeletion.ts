import { iosdestoryaccount } from '@/modules/protocol/iosdestoryaccount'
import { DAY_SECONDS } from '@/utils/localDay'
import { settings } from '../../content/settings'
import { answering, DONE } from '../answering'
import type { Feature } from '../features'
import { playerOf, type Role, tell } from '../roles'
import { now } from '../time'

/** Seconds; nothing, unless the player has asked for it. */
function timeLeft(role: Role): number | undefined {
  const deleteAt = playerOf(role)?.account?.deleteAt
  return deleteAt && Math.max(0, deleteAt - now())
}

const messages = answering(iosdestoryaccount, {
  __cs__p_role_cancelaccount(_, { account, game }) {
    const { deleteAt = now() + settings.account_deletion_days.value * DAY_SECONDS } = account!
    game.accounts.deleteAt(account!, deleteAt)
    return DONE
  },
  __cs__p_role_removecancelaccount(_, { account, game, role }) {
    if (timeLeft(role) === 0) return undefined
    game.accounts.deleteAt(account!)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  roleData: role => ({ bCancelAccount: timeLeft(role) !== undefined, cancelAccountLeftTime: timeLeft(role) }),
  heartbeat(role) {
    if (timeLeft(role) === 0) tell(role, iosdestoryaccount.Role_CancelAccountLogout, {})
  },
  deleted: role => playerOf(role)?.leave(),
}
