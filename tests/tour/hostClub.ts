/*
 * Opens the game club through its gift entrance, with weChat as the host.
 */
import { arriveInHost, openGift } from '../play/inHost'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'weChat'

export default (async (game, station) => {
  await arriveInHost(game)
  await openGift(game, 'entrance_gameClub')
  await station('club', 'ViewGameClub')
}) satisfies Tour
