import type { HostName } from '../../tools/hosts/simulateHost'
import type { Load } from '../../tools/testing/oneScript'
import { modulesApart } from './apart'
import type { NodeGame } from './startGame'
import { settle } from './wires'

/**
 * A further whole client on the server of `game`. Whoever waits lets time pass for all. Its singletons are its own:
 * a test reaches them by `load`, never by an import. Stopping `game` ends them all.
 */
export type OtherGame = NodeGame & { readonly load: Load }

/** On its title screen. `query`: what stands behind the page's address, as in an invitation link. */
export async function openAnother(
  game: NodeGame,
  query = '',
  reloaded?: OtherGame,
  host?: HostName,
): Promise<OtherGame> {
  const stored = reloaded?.close()
  // The server hears that a page has gone before the next one calls.
  await settle()
  const load = modulesApart()
  const { openBeside } = await load<typeof import('./startGame')>('/tests/play/startGame.ts')
  return Object.assign(await openBeside(game, query, stored, host), { load })
}

/** A second new player, at home in the first zone. */
export async function anotherPlayer(game: NodeGame, name?: string): Promise<OtherGame> {
  const other = await openAnother(game)
  await other.logIn(name)
  await other.reachHome()
  return other
}

/** A second veteran, at home. */
export async function anotherVeteran(game: NodeGame, name?: string): Promise<OtherGame> {
  const other = await openAnother(game)
  await other.logInAsVeteran(name)
  await other.reachHome()
  return other
}

/** Its page is loaded anew, and stands on the title screen. Go on with the game that this gives. */
export const reload = (game: NodeGame, other: OtherGame, query = ''): Promise<OtherGame> =>
  openAnother(game, query, other)
