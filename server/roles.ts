/** A player's character on one game server. */
export interface Role {
  /** A 64-bit number in decimal digits. */
  id: string
  zone: number
  name: string
  /** UTC seconds. */
  created: number
  /** When it last came into the game. */
  entered?: number
  /** What features keep of it, each under its name. */
  kept: Record<string, unknown>
}

/**
 * Declares what a feature keeps of every role, as plain data that goes into the accounts' file. It is made at its
 * first use, so roles that are older than the feature get it too.
 *
 *     const mailbox = kept('mail', () => ({ mails: [] as Mail[] }))
 *     mailbox(player.role).mails.push(mail)
 */
export function kept<T>(name: string, make: (role: Role) => T): (role: Role) => T {
  return role => {
    role.kept[name] ??= make(role)
    return role.kept[name] as T
  }
}
