/*
 * Follows the login conversation between client and server, from the first role over lost lines
 * and refusals to a page left open for a day. The manager's sending and receiving methods are
 * wrapped, and together with the state switches they write into one list, talk, which the tests
 * compare with whole sequences. Trouble is made by going offline, cutting the line, emptying the
 * server's map of players or replacing an answer. afterEach empties talk and puts the network and
 * the usual answers back, while player, zone and screen carry over.
 */
import { afterAll, afterEach, expect, test, vi } from 'vitest'
import type { Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { browser } from '@/engine/browser'
import { tellPage } from '@/globals/PageGlobals'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { login } from '@/modules/protocol/login'
import { ServeState } from '@/modules/servechoose/vos/VOServe'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { go } from '@/modules/utils/go'
import { countOf, give } from '../server/bag'
import { answerings } from '../server/messages'
import { placeIn } from '../server/roles'
import { int64Of, mapOf } from '../server/wire'
import { zones } from '../server/zones'
import { answer } from './play/Line'
import { openGame } from './play/startGame'

// One player's evening: each test goes on where the one before has ended.

const game = await openGame()
afterAll(() => game.stop())

const states = GameStateControl.getInstance()
const manager = MessageManager.getInstance()
const me = MeControl.getInstance().voRole
/**
 * Copied before a test replaces an answer, so that afterEach can write the usual ones back.
 */
const usualAnswers = new Map(answerings)

/** What was sent (>), what came (<), and the states, in their order. Features' own messages are left out. */
let talk: string[] = []
const ROAD = [1000001, 1000002, 1000003, 1000004, 2000001, 2000002, 2000067]
/**
 * A sent 1000001 is kept as '>1000001', a received one as '<1000001'; an id outside ROAD leaves no
 * trace.
 */
const note = (way: string, id: number): void => void (ROAD.includes(id) && talk.push(way + id))
/**
 * Taken off the manager before they are replaced. Torn loose they have lost their this, hence the
 * call with manager below.
 */
const { loadMsg, recieveByteArray } = manager
manager.loadMsg = (content, message) => {
  note('>', message.id)
  loadMsg.call(manager, content, message)
}
manager.recieveByteArray = bytes => {
  // The id is the first four bytes, big-endian. It is noted before the message is handled, so that
  // a state or request which the handling sets off stands behind it in talk.
  note('<', new DataView(bytes.buffer, bytes.byteOffset).getUint32(0))
  recieveByteArray.call(manager, bytes)
}
states.on('EVENT_WHEN_SWITCH', undefined, state => talk.push(`state${state}`))

afterEach(() => {
  talk = []
  game.isOffline = false
  for (const [id, usual] of usualAnswers) answerings.set(id, usual)
})

/**
 * With a role at hand, a login is these two stretches in a row. A new role puts state7 and the
 * 1000003 pair between them.
 */
const LET_IN = '>1000001 <1000001 >1000002 <1000002'
const GOING_HOME = '>1000004 <1000004 <2000001 state6 >2000002 <2000002 <2000067 state6 state4'

/**
 * Waits for state4 as the last entry first: after a lost line the old home screen may still stand,
 * and would pass for a new arrival.
 */
const atHome = (): Promise<void> =>
  game.until('home', () => talk.at(-1) === 'state4').then(() => game.reachHome())

/**
 * Empties talk at the end, so that leaving for the title screen does not count as part of the
 * login that follows.
 */
async function toTitle(): Promise<void> {
  go.login()
  await game.see('btn_begin')
  await game.wait(200)
  talk = []
}

async function readAndConfirm(text: string): Promise<void> {
  await game.see('txt_content', text)
  await game.wait(400)
  await game.tap('btn_ensure')
  await game.seeNo('btn_ensure')
}

async function chooseZone(zoneid: number): Promise<void> {
  const serves = VOServeControl.getInstance()
  serves.choose(serves.serves.find(each => each.zoneid === zoneid))
  await game.see('txt_serve_name', `${zoneid}区`)
}

test('the first login: every message in its order, and each state told once', async () => {
  await game.see('txt_serve_name', '1区')
  await game.logIn('Ann')
  await atHome()
  expect(talk.join(' ')).toBe(`state1 state8 ${LET_IN} state7 >1000003 <1000003 ${GOING_HOME}`)
  // Both ids are compared as BigInt, since a 64-bit id may not fit a number exactly.
  expect([me.playName, me.roleId.toBigInt()]).toEqual(['Ann', BigInt(game.onServer.role.id)])
  expect(game.asked.filter(url => url.includes('login.php'))).toHaveLength(1)
})

test('the second login: the title screen knows the role, and nobody is asked for a name', async () => {
  await toTitle()
  await game.see('txt_role', 'Ann  1级')
  await game.tap('btn_begin')
  // The second tap must not begin a second login; it would show as another LET_IN in talk.
  await game.tap('btn_begin')
  await atHome()
  expect(talk.join(' ')).toBe(`${LET_IN} ${GOING_HOME}`)
})

test('a name that will not do says why, and a second role sees nothing of the first', async () => {
  const { strId } = me
  const ownGold = (): number => VOItemControl.getInstance().getCountByStaticId(ItemId.gold)
  const gold = ownGold()
  // With 777 more, the first role's gold can be told from a new role's. A bag left over from the
  // first would be noticed at the end of the test.
  give(game.onServer.role, [{ dropType: 1, dropID: ItemId.gold, dropNum: 777 }])
  await game.until('gold', () => ownGold() === gold + 777)
  const { accounts } = game.server.game
  const taken = { id: '7', zone: 3, name: 'Taken', created: 0, kept: {} }
  accounts.addRole(accounts.login('other', 'token')!, taken)
  placeIn(accounts.world(3), taken)

  await toTitle()
  await game.tap('btn_select')
  await game.see('list_all', 'Ann')
  await game.wait(400)
  // The middle one of three tabs: recent, recommended, all.
  await game.tap('list_type')
  await game.see('list_all', '3区')
  await game.tap('ItemServe')
  await game.see('txt_serve_name', '3区')
  await game.seeNo('list_all')
  await game.tap('btn_begin')
  await game.see('btn_create')
  // Name and id of the first role are gone before the second one exists.
  expect([me.playName, me.roleId.isZero()]).toEqual(['', true])
  const suggested = async () => /txt_name "(.+?)"/.exec(await game.screen())![1]
  const first = await suggested()
  // The other player now has the very name that is suggested, so creating fails and another
  // suggestion must come. Then they are Taken again, for the row with TAKEN below, which shows
  // that case makes no difference.
  taken.name = first
  await game.wait(500)
  await game.tap('btn_create')
  await game.until('another name', async () => (await suggested()) !== first)
  taken.name = 'Taken'
  for (const [name, why] of [
    ['  ', '请输入角色名'],
    ['A n n', '不能有空格'],
    ['一二三四五六七八', '太长'],
    ['TAKEN', '已被使用'],
    ['[color]', '不能使用'],
  ]) {
    await game.write('txt_name', name)
    await game.tap('btn_create')
    await game.until(why, async () => (await game.screen()).includes(why))
    await game.wait(2500)
  }
  // Seven characters are the longest name here that passes; the row with eight was too long.
  await game.write('txt_name', '一二三四五六七')
  await game.tap('btn_woman')
  await game.tap('btn_create')
  await atHome()
  expect(me).toMatchObject({ playName: '一二三四五六七', sex: 1 })
  expect(ownGold()).toBe(countOf(game.onServer.role, ItemId.gold))
  expect(me.strId).not.toBe(strId)
  expect(await game.screen()).not.toContain('Ann')
})

test('a connection that is lost at home heals; when the server has forgotten the player, they are logged in again', async () => {
  game.isOffline = true
  game.cutLine()
  await game.see('txt_content', '正在重新连接')
  game.isOffline = false
  await game.seeNo('ViewOffNet')
  // Nothing in talk and still at home: the line was taken up again without a login.
  expect([talk, states.getTypeStateCurrent()]).toEqual([[], GameState.home])

  // With the player forgotten, a new line is not enough, and the whole login has to run.
  game.server.game.players.clear()
  game.cutLine()
  await atHome()
  expect(talk.join(' ')).toBe(`state6 ${LET_IN} ${GOING_HOME}`)
  expect(await game.screen()).toContain('一二三四五六七')
})

test('a server that comes back with another build has the page load anew, but nobody who is playing', async () => {
  const isOutdated = vi.spyOn(browser, 'isOutdated').mockResolvedValue(true)
  const reload = vi.spyOn(browser, 'reload').mockReturnValue()
  game.cutLine()
  await game.wait(1000)
  // The first cut finds the player still known to the server, so the page must stay even though
  // the build is outdated. Once the server has forgotten them, the same cut leads to a login, and
  // that brings the reload.
  expect(reload).not.toHaveBeenCalled()
  game.server.game.players.clear()
  game.cutLine()
  await atHome()
  expect(reload).toHaveBeenCalledOnce()
  isOutdated.mockRestore()
  reload.mockRestore()
})

test('in a battle that login leaves screen and data alone', async () => {
  const relogin = vi.fn()
  // Empty handlers take the place of the battle, so that switching to its state builds nothing.
  states.add(GameState.battle, { enter() {}, exit() {} })
  states.switchState(GameState.battle)
  states.once('EVENT_WHEN_RELOGIN', relogin, relogin)
  answer(login.Role_SynRoleData, () => ({ roleName: 'Back' }))
  game.server.game.players.clear()
  game.cutLine()
  await game.until('the role', () => me.playName === 'Back')
  // Compared with GOING_HOME, both state6, the state4 and 2000067 are lacking: the role's data
  // come, but the player is not led home.
  expect(talk.join(' ')).toBe(`state5 ${LET_IN} >1000004 <1000004 <2000001 >2000002 <2000002`)
  expect([relogin.mock.calls.length, LoginControl.getInstance().isAutoPve()]).toEqual([0, true])
  await toTitle()
  expect(LoginControl.getInstance().isAutoPve()).toBe(false)
})

const DAY = 24 * 60 * 60
/**
 * Months count from 0, so 4 is May: noon on 6 May 2031, local time, in seconds. A DAY later is the
 * 7th, and noon leaves room for a clock change.
 */
const NOON = new Date(2031, 4, 6, 12).getTime() / 1000

test.each<[string, Message, unknown, string]>([
  ['the login is refused', login.Login_Validate, { serverUTCTime: NOON }, '登录验证失败'],
  ['the server has no answer', login.Login_RequestRole, undefined, '登录验证失败'],
  ['the role has no data', login.Role_SynRoleData, undefined, '登录验证失败'],
  ['a ban', login.Login_RequestRole, { forbidLoginTimeRemaining: DAY }, '暂时无法登录'],
  [
    'play time counts before a ban',
    login.Login_RequestRole,
    { bIndulge: true, forbidLoginTimeRemaining: DAY },
    '该休息了',
  ],
])('%s: the player reads why, and stands at the title screen', async (_, message, reply, why) => {
  answer(message, () => reply)
  await game.tap('btn_begin')
  await readAndConfirm(why)
  await game.see('btn_begin', '进入游戏')
  expect(manager.getSocketByType(SocketType.logic).isOpen).toBe(false)
  expect(LoginControl.getInstance().loginState).toBe(LoginControl.LOGOUT)
  // Even a refusal sets the clock.
  const isSet = Math.abs(ServerTimeControl.getInstance().serverUtcTime / 1000 - NOON) < 60
  // In the other cases the usual answer to Login_Validate comes first and sets another time, so
  // isSet must be false there.
  expect(isSet).toBe(message === login.Login_Validate)
})

test('a mini-game host tells a ban itself, with the day on which it ends', async () => {
  const __gmTitles = vi.fn()
  tellPage({ __isWeChatGame: true, __gmTitles })
  // The usual answer is kept but for its time. The end of the ban is reckoned from that clock:
  // noon of the 6th plus DAY gives the 7th, as expected below.
  const { answer: validate } = usualAnswers.get(login.Login_Validate.id)!
  answer(login.Login_Validate, (asked, player) => ({
    ...(validate(asked, player) as object),
    serverUTCTime: NOON,
  }))
  const roles = mapOf([[int64Of(1), { showID: '4711' }]])
  answer(login.Login_RequestRole, () => ({ forbidLoginTimeRemaining: DAY, roles }))
  await game.tap('btn_begin')
  await game.until("the host's word", () => __gmTitles.mock.calls.length)
  // Switched back before the expectations, so that a failing one does not leave the later tests in
  // a mini-game.
  tellPage({ __isWeChatGame: false })
  expect(__gmTitles.mock.calls[0][0]).toMatch(/4711.*2031年05月07日/)
  expect(await game.screen()).not.toContain('ViewAlert')
})

test('a server that cannot be reached, or never lets the player in, is said to be so', async () => {
  game.isOffline = true
  await game.tap('btn_begin')
  await readAndConfirm('连接不上服务器')
  game.isOffline = false
  // The line opens this time, but the empty answer lets nobody in. The wait has to end by itself
  // within the 15 seconds.
  answer(login.Login_ChooseRole, () => ({}))
  await game.tap('btn_begin')
  await game.see('btn_begin', '正在连接')
  await game.wait(15_000)
  await readAndConfirm('连接不上服务器')
})

test('a zone that closes keeps the player out until it opens again', async () => {
  await chooseZone(1)
  // Changed on the server while the client still shows the zone as open. The first tap therefore
  // gets as far as the server's refusal, and then the new state appears.
  zones[0].state = ServeState.maintenance
  await game.tap('btn_begin')
  await readAndConfirm('登录验证失败')
  await game.see('txt_serve_state', '维护')
  await game.tap('btn_begin')
  // Opened right after the tap, which was still judged by the maintenance the client knew; the
  // label then turns to 流畅.
  zones[0].state = ServeState.smooth
  await readAndConfirm('正在维护')
  await game.see('txt_serve_state', '流畅')
  await game.tap('btn_begin')
  await atHome()
  expect(me.playName).toBe('Ann')
})

test('whoever left the page open since yesterday is let in without a word', async () => {
  game.server.game.players.clear()
  await game.hide(25 * 60 * 60 * 1000)
  game.cutLine()
  await atHome()
  // The pair in front is a validation that leads no further; a whole login follows it, and no
  // alert has to be confirmed.
  expect(talk.join(' ')).toBe(`state6 >1000001 <1000001 ${LET_IN} ${GOING_HOME}`)
})
