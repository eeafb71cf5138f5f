/*
 * Arrives in the tapTap host and expects the community view without tapping anything.
 */
import { arriveInHost } from '../play/inHost'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'tapTap'

export default (async (game, station) => {
  await arriveInHost(game)
  await station('community', 'ViewTapCommunity')
}) satisfies Tour
