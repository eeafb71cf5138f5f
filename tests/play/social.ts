import { showIdOf } from '../../server/people'
import type { Role } from '../../server/roles'
import type { Player } from './Player'

/** Taps one thing after the other, each when the last movement has ended. */
export async function taps(game: Player, ...names: string[]): Promise<void> {
  for (const name of names) {
    await (name.startsWith('entrance_') ? game.findEntrance(name) : game.see(name))
    await game.wait(400)
    await game.tap(name)
  }
  await game.wait(500)
}

/** Writes a line, once the channel takes one. */
export async function say(game: Player, text: string): Promise<void> {
  await game.wait(3100)
  await game.write('text_input', text)
  await taps(game, 'btn_send')
}

/** From home to the row of a player who was found by their id. */
export async function findPlayer(game: Player, role: Role): Promise<void> {
  await taps(game, 'entrance_friends', 'tab_friends', 'tab_add')
  await game.write('txt_input', showIdOf(role))
  await taps(game, 'btn_search')
  await game.see('list_people', role.name)
}
