import { afterAll, expect, test } from 'vitest'
import { loader } from '@/engine/Loader'
import { takeErrors } from './errors'
import { startGame } from './play/startGame'

const CONFIG = 'resource/cfg/config_first.data'
// Stops the game where the file is needed, so that it can be damaged in time.
const game = await startGame([CONFIG])
afterAll(() => game.stop())

test('a damaged configuration file is said to be so and fetched anew', async () => {
  await game.see('btn_again', '请检查网络')
  const files = loader.fetcher
  loader.fetcher = { ...files, bytes: async url => (url === CONFIG ? new ArrayBuffer(3) : files.bytes(url)) }
  takeErrors()
  await game.tap('btn_again')
  await game.see('btn_again', '请检查网络')
  expect(takeErrors()).toHaveLength(1)
  loader.fetcher = files
  game.lost.clear()
  await game.tap('btn_again')
  await game.see('txt_percent', '100%')
  expect(await game.screen()).not.toContain('btn_again')
})
