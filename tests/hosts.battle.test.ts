import { afterAll, expect, test } from 'vitest'
import { openAnother } from './play/anotherPlayer'
import { Duelist } from './play/Duelist'
import { arriveInHost } from './play/inHost'
import { openGame } from './play/startGame'

const first = await openGame()
afterAll(() => first.stop())

test.each(['android', 'weChat', 'vivo', 'portal'] as const)(
  'the first battles of a session begin in %s, whatever the host frees before them',
  async host => {
    const game = await openAnother(first, '', undefined, host)
    await arriveInHost(game)
    await game.wait(2000)
    await game.tapIfThere('ViewQuickAddDesktop > btn_close')
    // From then on hosts may clean up.
    await game.wait(6000)
    const duelist = new Duelist(game)
    for (const _ of ['first', 'second']) {
      await duelist.findBattle()
      await game.tap('random_dice_me')
      await game.wait(1000)
      expect((await duelist.glance()).pieces).not.toHaveLength(0)
      await duelist.giveUp()
      await duelist.goHome()
    }
    game.close()
  },
)
