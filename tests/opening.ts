import { expect } from 'vitest'
import type { Player } from './play/Player'

export const LOST = ['resource/gui/basic_component.fui']

/** The loading screen says what it could not load, tries again at a tap, and fills. */
export async function opening(game: Player): Promise<void> {
  await game.see('btn_again', '请检查网络')
  expect(await game.see('txt_percent')).not.toBe('100%')
  await game.tap('btn_again')
  await game.see('btn_again', '请检查网络')
  game.lost.clear()
  await game.tap('btn_again')
  await game.see('txt_percent', '100%')
  expect(await game.screen()).not.toContain('btn_again')
}
