import { afterAll, expect, test } from 'vitest'
import { takeErrors } from './errors'
import { LOST, opening } from './opening'
import { startPage } from './play/startPage'

const game = await startPage(LOST)
afterAll(() => game.stop())

test('the built page opens under a policy that lets no text become code', async () => {
  await opening(game)
  expect(takeErrors().filter(error => !/404|lacks its files/.test(error))).toEqual([])
  // The code that a test sends may do anything until it first waits.
  const codeFromText = 'new Promise(done => setTimeout(done)).then(() => new Function("return 1")())'
  await expect(game.page.evaluate(codeFromText)).rejects.toThrow(/Content Security Policy|CSP/)
})
