import type { Given } from '@/common/net/Message'
import { PTCL_S_Role_FightBalance as Balance, fight } from '@/modules/protocol/fight'
import { kept } from '../kept'
import { playerOf, type Role } from '../roles'

/** The balance of a battle that ended while the player was away, as its message in base 64. */
const missedEnd = kept('missedEnd', () => ({ balance: '' }))

/** Balances of which the player may have seen nothing: no sign of life has come since. */
const underWay = new WeakMap<Role, Given<Balance>>()

function keep(role: Role, balance: Given<Balance>): void {
  missedEnd(role).balance = Buffer.from(Balance.encode(balance)).toString('base64')
}

/** To a player who is not there, it is told as soon as they are back. */
export function tellEnd(role: Role, balance: Given<Balance>): void {
  const player = playerOf(role)
  if (!player?.isConnected) keep(role, balance)
  else {
    underWay.set(role, balance)
    player.send(fight.Role_FightBalance, balance)
  }
}

/** Only a page that its player sees gives signs of life. */
export const noteSeenEnd = (role: Role): void => void underWay.delete(role)

/**
 * A page that was closed or loaded anew just then, or whose line was dead, has not shown how the battle ended. Nor has one
 * in the background that the device has thrown away.
 */
export function keepUnseenEnd(role: Role): void {
  const balance = underWay.get(role)
  underWay.delete(role)
  if (balance) keep(role, balance)
}

export function tellMissedEnd(role: Role): void {
  const { balance } = missedEnd(role)
  if (!balance) return
  missedEnd(role).balance = ''
  tellEnd(role, Balance.decode(Buffer.from(balance, 'base64')))
}
