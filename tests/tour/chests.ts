/*
 * Gives the role two chests and pictures the opening show, the rewards and the choice the second
 * one offers.
 */
import { chests, RandomChest } from '../../content/chests'
import { item } from '../../content/rows'
import { give } from '../../server/bag'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  give(game.onServer.role, [item(chests.legend.id), item(RandomChest.epicChoice)])
  await station('rattling', 'ViewOpenBoxShow', 700)
  // The show goes on by itself, and may be over before a busy machine looks.
  const isOver = (): Promise<boolean> => game.sees('ViewOpenCompensateRewardInfo')
  await game.until('a card', async () => (await game.sees('itemCard')) || isOver())
  await station('card', undefined, 500)
  // An empty `txt_left` means no cards remain, so the loop ends at the last one.
  await game.until('the last card', async () => !(await game.reads('txt_left')))
  await station('legend', undefined, 500)
  await station('rewards', 'ViewOpenCompensateRewardInfo')
  await game.tap('btn_confirm')
  // Counting starts at zero, so `#1` is the second option.
  await game.tap('list_options > txt_name#1')
  await station('choice')
}) satisfies Tour
