/*
 * Creates a role before the first home, then reloads and begins again, this time without the
 * creation step.
 */
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'roleFirst'

export default (async (game, station) => {
  await station('new role', 'btn_create')
  await game.tap('btn_create')
  await game.reachHome()
  await station('first home')
  await game.open()
  await station('after a reload', 'btn_begin')
  await game.tap('btn_begin')
  await game.reachHome()
}) satisfies Tour
