/*
 * Pictures the advert box, its list of places and the co-op screen one place leads to, after
 * recording a watched advert on the server.
 */
import { did } from '../../server/deeds'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('entrance_adBox')
  await game.see('ViewADBox')
  did(game.onServer.role, 'watchedAd', { advert: 0 })
  await station('boxes', 'ViewADBox', 400)
  await game.tap('btn_adbox_info')
  await station('places', 'ViewADBoxInfo')
  await game.tap('adbox_source_coop > btn_leave')
  await station('co-op', 'ViewSelectMatch')
}) satisfies Tour
