import type { Given } from '@/common/net/Message'
import { PTCL_S_Role_FightBalance as Balance, fight } from '@/modules/protocol/fight'
import { hears, kept, type Role, tell } from '../roles'

/** The balance of a battle that ended while the player was away, as its message in base 64. */
const missedEnd = kept('missedEnd', () => ({ balance: '' }))

/** To a player who is not there, it is told as soon as they are back. */
export function tellEnd(role: Role, balance: Given<Balance>): void {
  if (hears(role)) tell(role, fight.Role_FightBalance, balance)
  else missedEnd(role).balance = Buffer.from(Balance.encode(balance)).toString('base64')
}

export function tellMissedEnd(role: Role): void {
  const { balance } = missedEnd(role)
  if (!balance) return
  missedEnd(role).balance = ''
  tell(role, fight.Role_FightBalance, Balance.decode(Buffer.from(balance, 'base64')))
}
