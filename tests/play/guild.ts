import type { Message } from '@/common/net/Message'
import { answerings } from '../../server/messages'
import type { Player } from './Player'

/** What the server answers to a client that sends whatever it likes. */
export function askServer(game: Player, message: Message, content: object = {}): any {
  const { request } = message
  return answerings.get(message.id)!.answer(request!.decode(request!.encode(content)), game.onServer as never)
}

/** A dialog takes no tap while it springs up. */
export async function open(game: Player, button: string, view: string): Promise<void> {
  await game.tap(button)
  await game.see(view)
  await game.wait(400)
}

/** From home into a guild of residents, to its chat. */
export async function join(game: Player, name = 'Lionheart'): Promise<void> {
  await game.tap('btn_union')
  await open(game, name, 'ViewUnionInfo')
  await open(game, 'btn_apply', 'ViewJoinUnionSuccessful')
  await game.tap('btn_i_kown')
  await game.seeNo('ViewJoinUnionSuccessful')
}

/** Moves the list in the middle of the screen from one height to another. */
export async function scroll(game: Player, from: number, to: number): Promise<void> {
  const [middle] = await game.placeOf('root')
  await game.hold([middle, from])
  await game.moveTo([middle, to])
  await game.wait(300)
  await game.letGo([middle, to])
  await game.wait(500)
}
