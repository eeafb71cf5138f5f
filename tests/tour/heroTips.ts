import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('list_hero_cultivate_main')
  await game.tap('slot_1')
  await game.wait(500)
  await game.tap('btn_information')
  await game.tap('btn_professional')
  await station('job', 'item_job')
}) satisfies Tour
