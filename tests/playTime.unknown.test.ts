import { afterAll, expect, test } from 'vitest'
import { ReconnectControl } from '@/modules/login/ReconnectControl'
import { playedToday } from '../server/playTime'
import { openGame } from './play/startGame'
import { tap } from './play/steps'

const game = await openGame({ host: 'weChatMinor' })
afterAll(() => game.stop())

const MINUTE = 60_000

test('who has used up the time without saying who they are must say so, also after a new login', async () => {
  await game.tap('btn_create')
  await game.reachHome()
  await game.see('ViewCidTesting')
  await game.wait(600)
  await tap(game, 'ViewCidTesting > btn_close')
  await game.seeNo('ViewCidTesting')
  playedToday(game.onServer.role).seconds = 24 * 60 * 60
  await game.hide(MINUTE)
  await game.see('ViewCidTesting')
  expect(await game.sees('ViewCidTesting > btn_close')).toBe(false)

  await game.hide(6 * MINUTE)
  await game.wait(2000)
  if (await game.sees('btn_ensure')) await tap(game, 'btn_ensure')
  await tap(game, 'btn_begin')
  await game.see('ViewCidTesting')
  expect(await game.sees('ViewCidTesting > btn_close')).toBe(false)
})

test('an adult then plays on', async () => {
  await game.wait(500)
  await game.write('txt_input_name', '张小明')
  await game.write('txt_input_cid', '11010519491231002X')
  await tap(game, 'btn_testing')
  await game.see('ViewOfflineAlert', '实名认证成功')
  await tap(game, 'btn_ensure')
  await game.hide(6 * MINUTE)
  await game.wait(2000)
  expect([await game.sees('btn_begin'), await game.sees('ViewCidTesting')]).toEqual([false, false])
  expect(ReconnectControl.getInstance().isOffAutoReconnect).toBe(false)
})
