import type { Given } from '@/common/net/Message'
import { PTCL_S_Role_FightBalance as Balance, fight } from '@/modules/protocol/fight'
import type { Player } from '../player'
import { kept, playerOf, type Role } from '../roles'

/** The balance of a battle that ended while the player was away, as its message in base 64. */
const missedEnd = kept('missedEnd', () => ({ balance: '' }))

/** Balances on their way to a client that has said nothing since, and how much had come from it by then. */
const underWay = new WeakMap<Role, { balance: Given<Balance>; player: Player; received: number }>()

function keep(role: Role, balance: Given<Balance>): void {
  missedEnd(role).balance = Buffer.from(Balance.encode(balance)).toString('base64')
}

/** To a player who is not there, it is told as soon as they are back. */
export function tellEnd(role: Role, balance: Given<Balance>): void {
  const player = playerOf(role)
  if (!player?.isConnected) keep(role, balance)
  else {
    underWay.set(role, { balance, player, received: player.frames.received })
    player.send(fight.Role_FightBalance, balance)
  }
}

/** A page that was closed or loaded anew just then, or whose line was dead, has not shown how the battle ended. */
export function keepUnheardEnd(role: Role): void {
  const last = underWay.get(role)
  underWay.delete(role)
  if (last && last.player.frames.received === last.received) keep(role, last.balance)
}

export function tellMissedEnd(role: Role): void {
  const { balance } = missedEnd(role)
  if (!balance) return
  missedEnd(role).balance = ''
  tellEnd(role, Balance.decode(Buffer.from(balance, 'base64')))
}
