import type { Player } from './Player'
import { open } from './steps'

/** From home into a guild of residents, to its chat. */
export async function join(game: Player, name = 'Lionheart'): Promise<void> {
  await game.tap('btn_union')
  await open(game, name, 'ViewUnionInfo')
  await open(game, 'btn_apply', 'ViewJoinUnionSuccessful')
  await game.tap('btn_i_kown')
  await game.seeNo('ViewJoinUnionSuccessful')
}
