/*
 * Opens the rating view through its gift entrance, with ios as the host.
 */
import { arriveInHost, openGift } from '../play/inHost'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'ios'

export default (async (game, station) => {
  await arriveInHost(game)
  await openGift(game, 'entrance_rating')
  await station('rating', 'ViewFiveStarRating')
}) satisfies Tour
