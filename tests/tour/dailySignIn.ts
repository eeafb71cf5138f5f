/*
 * Opens the gifts page and, from there, the week of daily sign-in.
 */
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('entrance_gifts')
  await station('gifts', 'entrance_dailySignIn')
  await game.tap('entrance_dailySignIn')
  await station('week', 'btn_ordinary')
}) satisfies Tour
