/*
 * Arrives in the Alipay host, clears the greetings away so that the task entrance can be tapped,
 * then shows the task and its tip.
 */
import { arriveInHost } from '../play/inHost'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'alipay'

export default (async (game, station) => {
  await arriveInHost(game)
  await game.closeGreetings()
  await tap(game, 'entrance_alipayTask')
  await station('task', 'ViewAlipayHomeTask')
  await tap(game, 'btn_ensure')
  await station('tip', 'ViewAlipayHomeTaskTip')
}) satisfies Tour
