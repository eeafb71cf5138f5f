/*
 * Shows home and its gifts menu, then home again in a tall and a wide window. The menu is closed
 * before the resizing, and the window stays wide at the end.
 */
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  // The news of finished tasks have gone by then.
  await station('home', undefined, 5000)
  await game.tap('entrance_gifts')
  await station('more', 'ViewGiftButton')
  await game.tap('ViewGiftButton > btn_close')
  await game.page.setViewportSize({ width: 640, height: 1386 })
  await station('tall window')
  await game.page.setViewportSize({ width: 1280, height: 720 })
  await station('wide window')
}) satisfies Tour
