/*
 * Goes from the loading screen through the zone list and role creation to home, then reloads. The
 * second time the opening leads home without a tap on begin or create.
 */
import type { Tour } from '../play/Tour'

export const fromTheStart = true

export default (async (game, station) => {
  await station('loading', 'txt_percent', 0)
  await station('title', 'btn_begin')
  await game.tap('btn_select')
  await station('zones', 'list_all')
  await game.tap('btn_close')
  await game.seeNo('list_all')
  await game.tap('btn_begin')
  await station('new role', 'btn_create')
  await game.tap('btn_create')
  await game.reachHome()
  await station('first home')
  await game.open()
  await game.see('opening')
  await game.reachHome()
  await station('after a reload')
}) satisfies Tour
