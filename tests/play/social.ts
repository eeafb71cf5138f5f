import { showIdOf } from '../../server/people'
import type { Role } from '../../server/roles'
import type { Player } from './Player'

/** Writes a line, once the channel takes one. */
export async function say(game: Player, text: string): Promise<void> {
  await game.wait(3100)
  await game.write('text_input', text)
  await game.taps('btn_send')
}

/** From home to the row of a player who was found by their id. */
export async function findPlayer(game: Player, role: Role): Promise<void> {
  await game.taps('entrance_friends', 'tab_friends', 'tab_add')
  await game.write('txt_input', showIdOf(role))
  await game.taps('btn_search')
  await game.see('list_people', role.name)
}
