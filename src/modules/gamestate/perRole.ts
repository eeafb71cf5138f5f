import { GameStateControl } from './GameStateControl'

/**
 * What a store knows of the player's role. When the player goes back to the login, it is as it was made:
 *
 *     private readonly role = perRole(() => ({ mails: [] as Mail[], unread: 0 }))
 */
export function perRole<T extends object>(make: () => T): T {
  const role = make()
  GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', role, () => Object.assign(role, make()))
  return role
}
