/*
 * Runs the login as inside a native app: NativeHost is handed in at the launch, and host.got reads
 * back what the game has called on it. The tests build on each other, from closed zones over a new
 * player's way home to what the host tells about bound accounts.
 */
import { afterAll, expect, test } from 'vitest'
import { ResManager } from '@/manager/ResManager'
import { MeControl } from '@/modules/me_data/MeControl'
import { AccountBindControl, BindType } from '@/modules/platform_sdk/AccountBindControl'
import { NativeHost } from './play/nativeHost'
import { openGame } from './play/startGame'
import { answerLogin } from './play/webService'

const host = new NativeHost()
// Set before the launch, which already asks for the zones.
answerLogin(() => ({ error: 1 }))
const game = await openGame({ host: host.prepare })
afterAll(() => game.stop())

test('while the zones are closed the app shows the notice, which stays until they open', async () => {
  await game.see('txt_bottom', '欢迎来到')
  expect(host.got('hideAppLauncher')).toHaveLength(1)
  expect(await game.screen()).not.toMatch(/btn_close|btn_clear/)
  await game.wait(400)
  await game.tap('btn_confrim')
  await game.wait(300)
  // Hint and notice must be on the screen together. The two lookaheads accept them in either
  // order, and the s flag lets the dot cross line breaks.
  expect(await game.screen()).toMatch(/(?=.*尚未开放)(?=.*txt_bottom)/s)
  answerLogin()
  await game.wait(2500)
  await game.tap('btn_confrim')
  await game.seeNo('txt_bottom')
})

test('its new player chooses no zone, connects securely, and is reported to the host', async () => {
  await game.tap('btn_create')
  await game.reachHome()
  const { playName, strId } = MeControl.getInstance().voRole
  const who = { roleID: Number(strId), roleName: playName, roleLevel: 1 }
  expect(game.asked.at(-1)).toMatch(/^wss:.*\/logic$/)
  expect(host.got('sendInfoAboutGame')).toMatchObject([
    [3, { ...who, creatRole: 1 }],
    [6, { ...who, creatRole: 0 }],
  ])
  expect(host.got('__reportRegister')).toHaveLength(1)
  expect(host.got('__talkingToTalkingData').flat()).toEqual([
    'init_config_resource',
    'init_config_resource_complete',
  ])
  expect(ResManager.isResClear()).toBe(true)
})

test('bindings that the host tells only grow', () => {
  // After 'fbann' the prefix of 'xxbob' names no other kind: bob replaces ann in the info, but
  // Facebook stays bound.
  for (const text of ['fbann', 'xxbob', '']) host.answer('bindAccountInfoCallback', text)
  const bound = { m_bindType: BindType.facebook, m_bindFB: true, m_bindGG: false, m_bindInfo: 'bob' }
  expect(AccountBindControl.getInstance()).toMatchObject(bound)
})
