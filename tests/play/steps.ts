import type { Message } from '@/common/net/Message'
import { answerings } from '../../server/messages'
import type { Player } from './Player'

// What scenarios do again and again.

/** Like `game.taps`, without a pause before the first tap: for what must not wait, as a second quick tap or a match. */
export async function tap(game: Player, ...names: string[]): Promise<void> {
  for (const name of names) {
    await game.tap(name)
    await game.wait(500)
  }
}

/** Taps the first of them that is there, if any is. */
export async function tapAny(game: Player, ...names: string[]): Promise<void> {
  for (const name of names) if (await game.sees(name)) return tap(game, name)
}

/** Taps a price, and says yes at the till. */
export const pay = (game: Player, button: string): Promise<void> => tap(game, button, 'btn_ensure')

export async function takeRewards(game: Player): Promise<void> {
  await game.see('ViewOpenCompensateRewardInfo')
  await game.wait(1500)
  await tap(game, 'ViewOpenCompensateRewardInfo > btn_confirm')
}

/** For rewards with a chest among them, which opens after they were seen. */
export async function takeRewardsAndChest(game: Player): Promise<void> {
  await takeRewards(game)
  await tap(game, 'btn_skip')
  await takeRewards(game)
}

/** A dialog takes no tap while it springs up. */
export async function open(game: Player, button: string, view: string): Promise<void> {
  await game.tap(button)
  await game.see(view)
  await game.wait(400)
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

/** What the server answers to a client that sends whatever it likes. */
export function askServer(game: Player, message: Message, content: object = {}): any {
  const { request } = message
  return answerings.get(message.id)!.answer(request!.decode(request!.encode(content)), game.onServer as never)
}
