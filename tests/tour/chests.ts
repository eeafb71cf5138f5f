import { chests, RandomChest } from '../../content/chests'
import { item } from '../../content/rows'
import { give } from '../../server/bag'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  give(game.onServer.role, [item(chests.legend.id), item(RandomChest.epicChoice)])
  await station('rattling', 'ViewOpenBoxShow', 700)
  await station('card', 'itemCard', 500)
  await game.until('the last card', async () => !(await game.see('txt_left')))
  await station('legend', undefined, 500)
  await station('rewards', 'ViewOpenCompensateRewardInfo')
  await game.tap('btn_confirm')
  await game.tap('list_options > txt_name#1')
  await station('choice')
}) satisfies Tour
