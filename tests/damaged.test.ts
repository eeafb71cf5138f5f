import { afterAll, expect, test, vi } from 'vitest'
import { loader } from '@/engine/Loader'
import { report } from '@/engine/report'
import { startGame } from './play/startGame'

const game = await startGame()
afterAll(() => game.stop())

test('a damaged configuration file is said to be so and fetched anew', async () => {
  const complaint = vi.spyOn(report, 'error').mockImplementation(() => {})
  const files = loader.fetcher
  loader.fetcher = {
    ...files,
    bytes: async url => (url.includes('config_first') ? new ArrayBuffer(3) : files.bytes(url)),
  }
  await game.see('btn_again', '请检查网络')
  expect(complaint).toHaveBeenCalledOnce()
  loader.fetcher = files
  await game.tap('btn_again')
  await game.see('txt_percent', '100%')
  expect(await game.screen()).not.toContain('btn_again')
})
