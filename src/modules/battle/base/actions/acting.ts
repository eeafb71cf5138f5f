// Who does what: every camp's actions are performed by exactly one client, and replayed by the other.

import { Int64 } from '@/utils/Int64'
import { CAMPS, Camp, NetMod, Side } from '../kinds'
import { outside } from '../seams/outside'
import { VOPveControl } from '../vos/VOPveControl'

export const isOnline = (): boolean => VOPveControl.getInstance().netMod === NetMod.online

/** Against a robot nothing is decided while the result could not be told: whoever ends a battle asks again later. */
export const mayDecide = (): boolean => isOnline() || outside.isLoggedIn()

/** Whether this client performs the camp's actions. Online that is its own, and the other's once its player has left. */
export const actsFor = (camp: number): boolean =>
  camp === Camp.own || !isOnline() || VOPveControl.getInstance().getPlayerInfoByCamp(camp).isTrusteeship

/** Whether there is a fight server that must hear what this client has worked out for the camp. */
export const tellsFor = (camp: number): boolean => isOnline() && actsFor(camp)

/** What a player does travels under their own role id, so only the own camp's can be sent. */
export const isOwnOnline = (camp: number): boolean => isOnline() && camp === Camp.own

export const roleIdOf = (camp: number): Int64 => Int64.of(VOPveControl.getInstance().getRoleIDByCamp(camp))

/** Nothing for a role that doesn't fight here. */
export const campOfRole = (roleId: Int64): number | undefined =>
  CAMPS.find(camp => roleId.equal(roleIdOf(camp)))

/** Nothing for a side that doesn't exist: the other client may send what it likes. */
export const campOfSide = (side: number): number | undefined =>
  side === Side.home || side === Side.away ? VOPveControl.getInstance().getCampByHomeAway(side) : undefined
