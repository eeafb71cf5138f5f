import type { Caller } from './net/callers'
import { Asker, inTurn } from './net/turns'
import type { Role } from './roles'

// From where roles are played. A crowd at one address is answered for by that address.

const homes = new WeakMap<Role, Caller>()

export const noteHome = (role: Role, caller: Caller): void => void homes.set(role, caller)

/** Where it was last played. Nothing, if that was before the server's last start. */
export const homeOf = (role: Role): Caller | undefined => homes.get(role)

/**
 * For what comes by itself and takes a while, such as the pay of a battle: done in the next turn of these players' addresses.
 * So a crowd waits for what it has brought about, and nobody else does.
 */
export function inTurnOf(roles: readonly Role[], work: () => void): void {
  const callers = new Set(roles.flatMap(role => homeOf(role) ?? []))
  let isDone = false
  const once = (): void => {
    if (!isDone) work()
    isDone = true
  }
  if (!callers.size) once()
  for (const caller of callers) inTurn(new Asker(caller, 'play'), once)
}
