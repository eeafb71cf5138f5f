import { arriveInHost } from '../play/inHost'
import { taps } from '../play/social'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'weChat'

export default (async (game, station) => {
  await arriveInHost(game)
  await game.page.evaluate('onBannerAdLoad(true)')
  await taps(game, 'btn_heros')
  // The banner greets whoever comes back, so the home page must have gone first.
  await game.seeNo('pvpModerl')
  await taps(game, 'btn_pvp')
  await station('banner', 'ViewLinkApp')
}) satisfies Tour
