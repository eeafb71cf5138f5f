import type { Tour } from '../play/Tour'

export const fromTheStart = true

/** A role that has just begun: little is open, and next to nothing owned. */
export default (async (game, station) => {
  await game.logIn()
  await game.reachHome()
  await station('home', 'pvpModerl', 2500)
  await game.tap('btn_shop')
  await station('shop', 'ViewMall')
  await game.tap('btn_heros')
  await station('heroes', 'list_have_hero')
  await game.tap('btn_null_union')
  await station('locked', undefined, 300)
}) satisfies Tour
