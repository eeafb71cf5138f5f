import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { MessageManager } from '@/common/net/MessageManager'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { SceneControl } from '@/common/scene/SceneControl'
import { GameSubloadingHttpControl } from '@/common/subloading/GameSubloadingHttpControl'
import { GameSubloadingProtocolControl } from '@/common/subloading/GameSubloadingProtocolControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { AlertWeChatAuthorizationControl } from '@/modules/alert/panel_normal_alert/AlertWeChatAuthorizationControl'
import { OfflineAlertControl } from '@/modules/alert/panel_normal_alert/OfflineAlertControl'
import { TTFeedAlertControl } from '@/modules/alert/panel_normal_alert/TTFeedAlertControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HintControl } from '@/modules/hint/HintControl'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { game as player } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { DropItem } from '@/staticdata/cells'
import { startGame } from './play/startGame'

const game = await startGame()
await game.see('txt_percent', '100%')
await game.wait(1000)
OpeningScreen.getInstance().remove()
afterAll(() => game.stop())

const { confirm, both } = AlertButtons
const alert = AlertControl.getInstance()
const states = GameStateControl.getInstance()
for (const id of [GameState.home, GameState.serverChoice, GameState.battle])
  states.add(id, { enter() {}, exit() {} })

/** What the callers were told. */
let told: unknown[]
const tells =
  (answer: string) =>
  (...values: unknown[]) =>
    void told.push([answer, ...values])
const [yes, no] = [tells('yes'), tells('no')]

/** What the player owns of every item. */
let owned = 0
const seconds = (): number => Math.floor(ServerTimeControl.getInstance().serverUtcTime / 1000)
const hints = vi.spyOn(HintControl.getInstance(), 'hint')

beforeEach(() => {
  SceneControl.getInstance().removeAllScene()
  states.switchState(GameState.home)
  player.ownCount = () => owned
  hints.mockClear()
  told = []
})

/** Taps once the box has sprung up. */
async function answer(...buttons: string[]): Promise<void> {
  await game.wait(400)
  for (const button of buttons) await game.tap(button)
  await game.wait(150)
}

test('a cost is paid only by who owns it, and the next box asks for nothing', async () => {
  const ask = (): void => alert.alertTextAndCost('花费', DropItem.create('1,7,6'), yes, no)
  owned = 5
  ask()
  expect(await game.see('txt_count')).toBe('5/6')
  await answer('btn_ensure')
  expect([told, hints.mock.lastCall?.[0]]).toEqual([[], 'chaterrorcode6'])
  owned = 6
  ask()
  await answer('btn_ensure')
  expect(told).toEqual([['yes', false]])

  owned = 5
  for (const [price, colour] of [
    ['1,7,6', 'txt_num_red'],
    ['1,7,5', 'title'],
  ]) {
    alert.alertTextAndBtnCost('加速', DropItem.create(price))
    await game.see(`ViewAlert > btn_cost > ${colour}`)
  }

  owned = 0
  ask()
  await game.wait(100)
  alert.alertOnlyText('一行\\n两行', confirm, tells('read'))
  expect(await game.see('txt_content')).toBe('一行 \n 两行')
  await answer('btn_ensure')
  expect(told).toEqual([
    ['yes', false],
    ['read', false],
  ])
  expect(await game.screen()).not.toContain('ViewAlert')
})

test('whoever can pay a cost with what they have yet to claim is led there', async () => {
  const open = vi.fn()
  prizePlaces.push({ prizes: () => [DropItem.create('1,7,1')], open })
  owned = 5
  alert.alertTextAndCost('花费', DropItem.create('1,7,6'), yes, no)
  await answer('btn_ensure')
  expect([told, open.mock.calls.length, hints.mock.lastCall?.[0]]).toEqual([[], 1, 'claim_first'])
  prizePlaces.pop()
})

test('an answer may ask the next question, which an impatient second tap does not answer', async () => {
  alert.alertOnlyText('认输？', both, () => alert.alertOnlyText('真的？', both, yes, no))
  await answer('btn_ensure', 'btn_ensure')
  expect([await game.see('txt_content'), told]).toEqual(['真的？', []])
  await answer('btn_cancel', 'btn_cancel')
  expect([alert.isOnStage, told]).toEqual([false, [['no', false]]])
})

test('a question from home lies over no battle, but what somebody waits for does, and so does a notice', async () => {
  const asked = [
    () => alert.alertOnlyText('拉黑？', both, yes),
    () => alert.alertOnlyText('付款？', both, yes, no),
    () => alert.alertOnlyText('已在其他设备登录', confirm),
  ]
  const stay = asked.map(ask => {
    states.switchState(GameState.home)
    ask()
    states.switchState(GameState.battle)
    return alert.isOnStage
  })
  expect(stay).toEqual([false, true, true])
})

test('a ticked box is told with either answer; who ticks "not again" is not asked until then', async () => {
  alert.alertTextAndCheckBox('删除\\n？', both, yes, no, false, '全部')
  expect(alert.view.m_txt_content.text).toBe('删除\\n？')
  // The words are tapped as often as the box beside them.
  await answer('txt_checkbox', 'btn_cancel')
  expect(told).toEqual([['no', true]])

  const data = new Map<number, number>()
  player.clientData = type => data.get(type) ?? 0
  player.setClientData = (type, value) => void data.set(type, value)
  const ask = (): void => alert.alertTextAndCheckBoxClientType('换队？', '不再提示', yes, 98, seconds() + 60)
  ask()
  await answer('btn_ensure')
  ask()
  await answer('btn_checkbox', 'btn_ensure')
  ask()
  expect(told).toEqual([['no', true], ['yes'], ['yes'], ['yes']])
  expect(await game.screen()).not.toContain('ViewAlert')
  await game.wait(61_000)
  ask()
  await game.see('txt_checkbox', '不再提示')
})

test('a box with an end closes by itself then; a length of time only stands there', async () => {
  alert.alertTextAndTimer('邀请', both, yes, no, seconds() + 3, '剩余', '邀请已过期')
  expect(await game.see('txt_time')).toContain('剩余')
  await game.wait(2000)
  expect(hints).not.toHaveBeenCalled()
  await game.wait(2200)
  expect([hints.mock.lastCall?.[0], alert.isOnStage, told]).toEqual(['邀请已过期', false, []])

  alert.alertTextAndTimer('邀请', both, yes, no, seconds() - 1, '剩余', '早已过期')
  expect([hints.mock.lastCall?.[0], alert.isOnStage]).toEqual(['早已过期', false])
  alert.alertTextAndTimer('冷却', confirm, yes, no, -90, '需要')
  await game.wait(100_000)
  expect(await game.see('txt_time')).toContain('需要')
})

test('a wait takes all taps, shows itself after a second, and ends with the reply or the patience', async () => {
  const wait = GameSubloadingProtocolControl.getInstance()
  const triggerOpenOffNetPanel = vi.fn()
  const connection = { isShown: () => false, triggerOpenOffNetPanel }
  wait.connection = connection
  const isCovered = async (): Promise<boolean> => (await game.screen()).includes('wait_blocker')
  alert.alertOnlyText('你好', confirm, yes)
  await game.wait(400)

  wait.show()
  await game.tap('btn_ensure')
  await game.wait(900)
  expect([told, await isCovered(), (await game.screen()).includes('wait_mask')]).toEqual([[], true, false])
  await game.wait(200)
  await game.see('wait_mask')
  wait.hide()
  expect(await isCovered()).toBe(false)
  await game.tap('btn_ensure')
  expect(told).toEqual([['yes', false]])

  wait.show()
  await game.wait(16_100)
  expect([await isCovered(), triggerOpenOffNetPanel.mock.calls.length]).toEqual([false, 1])
  connection.isShown = () => true
  wait.show()
  await game.wait(16_100)
  expect([await isCovered(), triggerOpenOffNetPanel.mock.calls.length]).toEqual([false, 1])
  wait.show()
  states.clearWhenResetGameToLogin()
  expect(await isCovered()).toBe(false)

  GameSubloadingHttpControl.getInstance().show()
  await game.wait(2100)
  expect([await isCovered(), alert.isOnStage]).toEqual([false, true])
  states.switchState(GameState.serverChoice)
  wait.show()
  expect(await isCovered()).toBe(false)
})

test('a panel is locked until the reply comes, no longer can, or the panel closes', async () => {
  const message = { id: 7 }
  const { settled } = MessageManager.getInstance()
  const isLocked = (): boolean => alert.scene.layerMask
  const lock = async (): Promise<void> => {
    alert.alertOnlyText('创建角色？', confirm, yes)
    await game.wait(400)
    alert.lockUntil(message)
    expect(isLocked()).toBe(true)
  }
  await lock()
  await game.tap('btn_ensure')
  settled.event('8')
  expect([told, isLocked()]).toEqual([[], true])
  settled.event('7')
  expect(isLocked()).toBe(false)
  await lock()
  MessageManager.getInstance().stopWaiting()
  expect(isLocked()).toBe(false)
  await lock()
  await game.wait(16_100)
  expect(isLocked()).toBe(false)
  await lock()
  alert.hideUI()
  await game.wait(150)
  expect(isLocked()).toBe(false)
})

test('boxes of the rules and hosts lead where they say, and take the host button with them', async () => {
  const ways = vi.fn()
  Object.assign(go, {
    login: () => ways('login'),
    exit: () => ways('exit'),
    mythicPlus: () => ways('mythic'),
  })
  OfflineAlertControl.getInstance().showOfflineAlert('今天玩够了', true)
  await answer('btn_ensure')
  expect(ways.mock.calls).toEqual([['login'], ['exit']])

  const hostButton = vi.fn()
  Object.assign(globalThis, { __ttFeedSceneID: '2', __btn_state: hostButton })
  const feed = TTFeedAlertControl.getInstance()
  expect([feed.getTTFeedAlert(), feed.getTTFeedAlert()]).toEqual([true, false])
  feed.scene.showScene()
  await answer('btn_ensure')
  expect(ways.mock.lastCall).toEqual(['mythic'])

  states.add(GameState.createRole, { enter() {}, exit() {} })
  AlertWeChatAuthorizationControl.getInstance().openAlertWeChatAuthorizationPanel(0)
  await answer('btn_cancel')
  expect(hostButton.mock.calls).toEqual([[0], [-1]])
  expect(states.getTypeStateCurrent()).toBe(GameState.createRole)
})
