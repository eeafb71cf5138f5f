import { arriveInHost } from '../play/inHost'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'weChat'

export default (async (game, station) => {
  // It greets at home if the host has loaded it by then.
  await game.see('btn_create')
  await game.page.evaluate('onBannerAdLoad(true)')
  await arriveInHost(game)
  await station('banner', 'ViewLinkApp')
}) satisfies Tour
