import { afterAll, expect, test } from 'vitest'
import { arriveInHost } from './play/inHost'
import { openGame } from './play/startGame'

const game = await openGame({ host: 'oppo' })
afterAll(() => game.stop())

test("a phone maker's host offers the shortcut once, and pays for it", async () => {
  await arriveInHost(game)
  await game.see('ViewQuickAddDesktop')
  await game.wait(600)
  await game.tap('btn_add')
  await game.tap('btn_get_reward')
  await game.see('ViewOpenCompensateRewardInfo', '50')
  expect(await game.sees('ViewQuickAddDesktop')).toBe(false)
})
