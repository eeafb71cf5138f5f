import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { browser } from '@/engine/browser'
import { stage } from '@/engine/Stage'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { ReconnectControl } from '@/modules/login/ReconnectControl'
import { mall, SendMall } from '@/modules/protocol/mall'
import type { Player } from '../server/player'
import { answer, Line } from './play/Line'
import { startGame } from './play/startGame'

const game = await startGame()
await game.see('txt_percent', '100%')
await game.wait(1000)
OpeningScreen.getInstance().remove()
const line = await Line.open(ms => game.wait(ms))
afterAll(async () => {
  await line.stop()
  await game.stop()
})

const logic = MessageManager.getInstance().getSocketByType(SocketType.logic)
const states = GameStateControl.getInstance()
for (const id of [GameState.home, GameState.serverChoice]) states.add(id, { enter() {}, exit() {} })

/** What the server was asked to exchange, and by whom. */
const bought: number[] = []
let player: Player

beforeEach(async () => {
  states.switchState(GameState.home)
  await line.logIn()
  bought.length = 0
  answer(mall.Role_OnExchange, ({ exchangeID }, from) => {
    player = from
    bought.push(exchangeID)
    return { errorcode: 0 }
  })
})

function goDown(): void {
  line.isDown = true
  line.cut()
}

async function comeBack(): Promise<void> {
  line.isDown = false
  await line.until(() => !logic.isBroken)
  await game.wait(500)
}

test('a short break heals before it is shown; only who waits for a reply sees a wait', async () => {
  goDown()
  await game.wait(100)
  expect(await game.screen()).not.toContain('wait_')
  SendMall.__cs__p_role_onexchange({ exchangeID: 1 })
  await game.wait(3000)
  expect(await game.screen()).toContain('wait_mask')
  // The player comes back to the page: what broke meanwhile has its time to heal.
  stage.event('visibilitychange')
  await game.wait(4000)
  expect(await game.screen()).not.toContain('ViewOffNet')
  await comeBack()
  expect(bought).toEqual([1])
  expect(await game.screen()).not.toMatch(/wait_|ViewOffNet/)
})

test('who comes back to the page finds no dead connection, though nobody has closed it', async () => {
  const isVisible = vi.spyOn(browser, 'isVisible', 'get').mockReturnValue(false)
  browser.event('visibilitychange')
  line.hush()
  await game.wait(10_000)
  isVisible.mockRestore()
  browser.event('visibilitychange')
  const back = game.date
  SendMall.__cs__p_role_onexchange({ exchangeID: 1 })
  await line.until(() => bought.length)
  expect(game.date - back).toBeLessThan(1000)
})

test('a long break is shown; the player tries again and goes on where they were', async () => {
  goDown()
  await game.see('txt_content', '正在重新连接')
  await game.tap('btn_reconnect')
  await game.see('txt_content', '正在重新连接')
  await comeBack()
  expect(await game.screen()).not.toContain('ViewOffNet')
  expect(line.heard).toEqual(['connect', 'validated 1'])
})

test('who gives up gets back to the login', async () => {
  const relogin = vi.fn()
  states.once('EVENT_WHEN_RELOGIN', relogin, relogin)
  goDown()
  // A wait that covers the screen makes way for the panel.
  SendMall.__cs__p_role_onexchange({ exchangeID: 1 })
  await game.tap('btn_login')
  await game.wait(500)
  expect(relogin).toHaveBeenCalledOnce()
  expect(states.getTypeStateCurrent()).toBe(GameState.serverChoice)
  expect(logic.isOpen).toBe(false)
  expect(await game.screen()).not.toContain('ViewOffNet')
})

test('a server that no longer knows the player lets them log in again', async () => {
  const reconnect = ReconnectControl.getInstance()
  reconnect.logInAgain = vi.fn()
  SendMall.__cs__p_role_onexchange({ exchangeID: 1 })
  await line.until(() => bought.length)
  player.game.players.clear()
  line.cut()
  await line.until(() => !logic.isOpen)
  expect(reconnect.logInAgain).toHaveBeenCalledOnce()
  // Whom the play-time rules sent away stays at the login.
  await line.logIn()
  reconnect.isOffAutoReconnect = true
  line.cut()
  await line.until(() => !logic.isOpen)
  expect(reconnect.logInAgain).toHaveBeenCalledOnce()
  expect(states.getTypeStateCurrent()).toBe(GameState.serverChoice)
})

test('a reply that never comes holds nobody for good', async () => {
  const { reply: _, ...mute } = mall.Role_OnExchange
  answer(mute, () => {})
  SendMall.__cs__p_role_onexchange({ exchangeID: 1 })
  // The connection is taken up anew, in case it was dead.
  await game.wait(5100)
  await comeBack()
  expect(await game.screen()).toContain('wait_blocker')
  await game.wait(11_000)
  await comeBack()
  expect(await game.screen()).not.toMatch(/wait_|ViewOffNet/)
})
