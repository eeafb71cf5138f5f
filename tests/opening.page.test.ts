import { afterAll, expect, test } from 'vitest'
import { takeErrors } from './errors'
import { LOST, opening } from './opening'
import { startPage } from './play/startPage'

const game = await startPage(LOST)
afterAll(() => game.stop())

test('the built page opens under a policy that lets no text become code', async () => {
  await opening(game)
  // The code that a test sends may do anything until it first waits.
  const codeFromText = 'new Promise(done => setTimeout(done)).then(() => new Function("return 1")())'
  await expect(game.page.evaluate(codeFromText)).rejects.toThrow(/Content Security Policy|CSP/)
  // It asks for the files that it can't have until it closes, and tells of nothing else.
  await game.page.close()
  const errors = takeErrors()
  const isOfFiles = (error: string): boolean => /404|lacks its files/.test(error)
  expect([errors.some(isOfFiles), errors.filter(error => !isOfFiles(error))]).toEqual([true, []])
})
