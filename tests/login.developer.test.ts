import { afterAll, expect, test, vi } from 'vitest'
import { SceneControl } from '@/common/scene/SceneControl'
import { storage } from '@/engine/Storage'
import { tellPage } from '@/globals/PageGlobals'
import { askAgreement } from '@/modules/agreement_privacy/askAgreement'
import { PrivacyInfoControl } from '@/modules/agreement_privacy/panel_privacy_info/PrivacyInfoControl'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { Launch } from '@/modules/login/Launch'
import { go } from '@/modules/utils/go'
import { openGame } from './play/startGame'

// A build for testers asks for the agreement, and logs in by name and password.
const game = await openGame({
  host: () => tellPage({ init_h5_game_version: '$' + '{version}', __isReleaseMode: false }),
})
afterAll(() => game.stop())

const isAgreed = (): boolean => storage.getItem(Launch.AGREEMENT_PRIVACY_KEY) !== undefined

async function answer(title: string, button: string): Promise<void> {
  await game.wait(500)
  await game.see('txt_title', title)
  await game.tap(button)
  await game.wait(500)
}

test.each([
  ['QQ', 1, 'mini game'],
  ['OPPO', 2, 'game'],
  ['vivo', 3, undefined],
  ['Huawei', 4, 'mini game'],
  ['Toutiao', 5, 'mini game'],
  ['Honor', 6, 'mini game'],
])('who declines on %s leaves as that host allows', async (_, __littleGameType, way) => {
  await game.see('button_no')
  const left: string[] = []
  tellPage({
    __littleGameType,
    exitGame: () => left.push('game'),
    __exitMiniGame: () => left.push('mini game'),
  })
  SceneControl.getInstance().removeAllScene()
  askAgreement()
  await answer('用户协议', 'button_no')
  expect([left, isAgreed(), GameStateControl.getInstance().getTypeStateCurrent()]).toEqual([
    way ? [way] : [],
    false,
    0,
  ])
  askAgreement()
})

test('hosts that want the whole texts accepted go on after the second one', async () => {
  const goOn = vi.spyOn(Launch.getInstance(), 'agreementEnterGameLaunch').mockReturnValue()
  await answer('用户协议', 'button_yes')
  expect(goOn).not.toHaveBeenCalled()
  await answer('隐私政策', 'button_yes')
  expect(goOn).toHaveBeenCalledOnce()
  goOn.mockRestore()
})

test('elsewhere reading a text accepts nothing; both prompts do', async () => {
  tellPage({ __littleGameType: 2 })
  askAgreement()
  await answer('用户协议', 'button_yes')
  await answer('隐私政策', 'button_agreement_info')
  await game.see('txt_privacy', 'OPPO')
  const { scrollPane } = PrivacyInfoControl.getInstance().view.m_txt_info
  scrollPane!.scrollToBottom()
  expect(scrollPane!.scrollY).toBeGreaterThan(0)
  await answer('隐私政策', 'button_yes')
  expect(isAgreed()).toBe(false)
  await answer('隐私政策', 'button_yes')
  await game.see('btn_begin')
  expect(isAgreed()).toBe(true)
})

test('a developer looks at home without a server, and comes back to the login', async () => {
  await game.tap('btn_begin')
  await game.tap('btn_offline')
  await game.see('btn_setting')
  await game.wait(2000)
  go.login()
})

test('a developer logs in by name; the password is neither shown nor stored, and a wrong one is refused', async () => {
  const stored = vi.spyOn(storage, 'setItem')
  await game.tap('btn_begin')
  await game.tap('button_login')
  await game.until('hint', async () => (await game.screen()).includes('请输入账号'))
  await game.write('txt_name', 'ann')
  await game.write('txt_password', 'open sesame')
  await game.see('txt_password', '•••••••••••')
  await game.tap('button_login')
  await game.tap('btn_create')
  await game.reachHome()
  expect(JSON.stringify(stored.mock.calls)).not.toContain('sesame')

  go.login()
  await game.tap('btn_begin')
  await game.see('txt_name', 'ann')
  await game.write('txt_password', 'open barley')
  await game.tap('button_login')
  await game.see('txt_content', '登录验证失败')
  await game.see('button_login')
})
