import { afterAll, expect, test, vi } from 'vitest'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { LogUtils } from '@/utils/LogUtils'
import { startGame } from './play/startGame'

Object.assign(globalThis, { m_show_debugger_log: true })
const game = await startGame()
afterAll(() => game.stop())

test('a tester reads the log over the game, and plays on beneath it', async () => {
  await game.tap('btn_show')
  OpeningScreen.getInstance().remove()
  LogUtils.log('first')
  LogUtils.warn('last')
  expect(await game.see('list_log', 'last')).toMatch(/^\[====] {2}last\n\[====] {2}first\n/)
  await game.tap('btn_tab_1')
  await game.wait(33)
  expect(await game.see('list_log', 'first')).not.toContain('last')

  const confirmed = vi.fn()
  AlertControl.getInstance().alertOnlyText('weiter?' as string, AlertButtons.confirm, confirmed)
  await game.wait(400)
  await game.tap('btn_ensure')
  expect(confirmed).not.toHaveBeenCalled()
  await game.tap('btn_touchable')
  await game.tap('btn_ensure')
  expect(confirmed).toHaveBeenCalledOnce()
})
