import { settings } from '../../content/settings'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'weChatMinor'

export default (async (game, station) => {
  // Whoever walks at night wants to see these screens, too.
  Object.assign(settings.minor_day_begins, { value: 0 })
  Object.assign(settings.minor_day_ends, { value: 24 })
  await game.tap('btn_create')
  await game.reachHome()
  await station('real name', 'ViewCidTesting')
  await game.write('txt_input_name', '张小明')
  await game.write('txt_input_cid', `110105${new Date().getFullYear() - 12}01010023`)
  await game.tap('btn_testing')
  await station('rules', 'ViewOfflineAlert')
  await game.page.reload()
  await game.tap('btn_begin')
  await game.reachHome()
  await game.tap('btn_ensure')
  await station('time left', 'ViewCountdown')
}) satisfies Tour
