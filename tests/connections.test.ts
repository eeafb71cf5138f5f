import { type AddressInfo, createServer } from 'node:net'
import { afterAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { WebSocket, WebSocketServer } from 'ws'
import { Frames } from '@/common/net/Frames'
import type { Codec, Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketClient, SocketType } from '@/common/net/SocketClient'
import { nodeSocket } from '@/engine/node/nodeSocket'
import { TestTime } from '@/engine/node/TestTime'
import { Socket } from '@/engine/Socket'
import { LoginFightControl } from '@/modules/login/LoginFightControl'
import { PingControl } from '@/modules/ping/PingControl'
import { chat, RecieveChat, SendChat } from '@/modules/protocol/chat'
import type { Structure } from '@/modules/protocol/data/struct'
import { fight, RecieveFight, SendFight } from '@/modules/protocol/fight'
import { login, PTCL_C_Login_Validate, PTCL_S_Role_ModifyTime, SendLogin } from '@/modules/protocol/login'
import { MessageRegister } from '@/modules/protocol/MessageRegister'
import { mall, SendMall } from '@/modules/protocol/mall'
import { PTCL_S_Match_Result } from '@/modules/protocol/match'
import { roleemail } from '@/modules/protocol/roleemail'
import { Int64 } from '@/utils/Int64'
import { sendMail } from '../server/mailbox'
import { answerings } from '../server/messages'
import type { Player } from '../server/player'
import { runTimers } from '../server/time'
import { Samples } from '../tools/protocol/samples'
import { takeErrors } from './errors'
import { answer, Line } from './play/Line'
import { Stranger } from './play/Stranger'
import { settle } from './play/wires'

const time = new TestTime()
Socket.open = nodeSocket
const line = await Line.open(ms => time.pass(ms))
const manager = MessageManager.getInstance()
const logic = manager.getSocketByType(SocketType.logic)
const { heard } = line
const until = line.until.bind(line)
afterAll(() => line.stop())

type Pushed = Message & { reply: Codec }

const ownAnswers = [...answerings]
beforeEach(async () => {
  MessageRegister.register()
  answerings.clear()
  for (const [id, each] of ownAnswers) answerings.set(id, each)
  manager.overlay = { show() {}, hide() {} }
  await line.logIn()
})

/** Whoever only comes in may say little. */
function letPlay(): void {
  for (const player of line.server.game.players.values()) player.knowsRole = true
}

test('every declared message arrives as it was sent, both ways', async () => {
  letPlay()
  const files = import.meta.glob<Record<string, unknown>>(['../src/modules/protocol/*.ts', '!**/*.test.ts'], {
    eager: true,
  })
  const exported = Object.values(files).flatMap(file => Object.entries(file))
  const senders = Object.assign({}, ...exported.flatMap(([name, each]) => (/^Send/.test(name) ? [each] : [])))
  const groups = exported.flatMap(([name, each]) => (/^[a-z]/.test(name) ? [each as typeof login] : []))
  const messages = groups.flatMap(group => Object.entries<Message>(group))

  const samples = new Samples()
  const [asks, asked, says, told] = [0, 0, 0, 0].map(() => new Map<string, unknown>())
  let player!: Player
  for (const [name, message] of messages) {
    if (message.request) {
      asks.set(name, samples.of(message.request as Structure))
      answer(message, (content, from) => {
        player = from
        asked.set(name, content)
        return says.get(name)
      })
    }
    if (message.reply) {
      says.set(name, samples.of(message.reply as Structure))
      manager.registerMsg(message, content => told.set(name, content))
    }
  }
  expect(messages.length).toBeGreaterThan(500)
  for (const [name, content] of asks) senders[`__cs__p_${name.toLowerCase()}`](content)
  await until(() => asked.size === asks.size)
  for (const [name, message] of messages)
    if (!message.request && message.reply) player.send(message as Pushed, says.get(name))
  await until(() => told.size === says.size)
  expect(asked).toEqual(asks)
  expect(told).toEqual(says)
})

test('a heartbeat leaves every 50 seconds, the first one not at once', async () => {
  let beats = 0
  answer(login.Login_Ping, () => void beats++)
  PingControl.getInstance().start()
  time.pass(30_000)
  PingControl.getInstance().start()
  time.pass(19_000)
  await settle()
  expect(beats).toBe(0)
  time.pass(51_000)
  await until(() => beats === 2)
  PingControl.getInstance().stop()
  time.pass(100_000)
  await settle()
  expect(beats).toBe(2)
})

test('wherever the connection is cut, every message arrives once and in order', async () => {
  letPlay()
  const [came, back]: number[][] = [[], []]
  answer(chat.Chat_SetPrivateChatRead, ({ roleID }) => {
    came.push(roleID.low)
    return { errorcode: 0, roleID }
  })
  RecieveChat.handle({ __sc__p_chat_setprivatechatread: ({ roleID }) => void back.push(roleID.low) })
  const expected: number[] = []
  const sendThree = (): void => {
    for (let i = 0; i < 3; i++) {
      expected.push(expected.length + 1)
      SendChat.__cs__p_chat_setprivatechatread({ roleID: new Int64(expected.length) })
    }
  }
  for (const towards of ['client', 'server'] as const)
    for (let bytes = 0; bytes < 130; bytes += 3) {
      line.left[towards] = bytes
      line.later = bytes * 3
      sendThree()
      await until(() => back.length === expected.length || logic.isBroken)
      sendThree()
      await until(() => back.length === expected.length)
    }
  expect(came).toEqual(expected)
  expect(back).toEqual(expected)
  expect(heard).toEqual(['connect', 'validated 1'])
})

test('a dead connection that nobody closes is noticed by the reply that does not come', async () => {
  const came: number[] = []
  const waits = watchWaits()
  answer(mall.Role_OnExchange, ({ exchangeID }) => {
    came.push(exchangeID)
    return { errorcode: 0 }
  })
  line.hush()
  SendMall.__cs__p_role_onexchange({ exchangeID: 7 })
  await until(() => waits.length === 2)
  expect(waits).toEqual(['show', 'hide'])
  expect(came).toEqual([7])
})

test('nor does the player have to wait for that reply', async () => {
  const came: number[] = []
  answer(chat.Chat_SetPrivateChatRead, ({ roleID }) => {
    came.push(roleID.low)
    return { errorcode: 0, roleID }
  })
  line.hush()
  SendChat.__cs__p_chat_setprivatechatread({ roleID: new Int64(7) })
  await until(() => came.length)
  expect(came).toEqual([7])
})

test.each([
  ['the client doubts', () => logic.renew()],
  ['brings something damaged', () => line.garble()],
])('the server keeps the session of a sound connection that %s', async (_, breakOff) => {
  breakOff()
  // The server hears of the old connection's end long before the new one is there.
  line.isDown = true
  await until(() => logic.isBroken)
  line.isDown = false
  await until(() => !logic.isBroken)
  expect(heard).toEqual(['connect', 'validated 1'])
})

test('nobody waits for a message that has no answer, nor behind a connection that ended', async () => {
  const waits = watchWaits()
  SendMall.__cs__p_role_onexchange({})
  await until(() => waits.length === 2)
  line.hush()
  SendMall.__cs__p_role_onexchange({})
  manager.closeSocket()
  expect(waits).toEqual(['show', 'hide', 'show', 'hide'])
  expect(heard.at(-1)).toBe('close 1000')
  SendMall.__cs__p_role_onexchange({})
  expect(waits).toHaveLength(4)
})

test('the fight has a connection of its own, and its messages reach the same handlers', async () => {
  const paths: string[] = []
  const roles: number[] = []
  for (const message of <Message[]>[
    fight.Fight_Role_Login,
    fight.Fight_Give_Up,
    fight.Fight_Report_Result_To_Logic,
  ])
    answer(message, (_, player) => {
      player.account ??= { name: 'fighter', token: '', created: 0 }
      paths.push(player.path)
      return message.reply && { errorcode: 0, roleID: new Int64(5) }
    })
  RecieveFight.handle({ __sc__p_fight_role_login: ({ roleID }) => void roles.push(roleID.low) })
  SendFight.__cs__p_fight_give_up({})
  const client = manager.getSocketByType(SocketType.fight)
  const match = {
    ...new PTCL_S_Match_Result(),
    fightServerIp: 'localhost',
    fightServerPort: Number(line.port),
  }
  const owner = LoginFightControl.getInstance()
  owner.requestFight_role_login = ({ fightToken }) => SendFight.__cs__p_fight_role_login({ fightToken })
  owner.connectServer(match)
  await until(() => roles.length)
  SendFight.__cs__p_fight_give_up({})
  await until(() => paths.length === 3)
  SendFight.__cs__p_fight_report_result_to_logic({})
  await until(() => paths.length === 4)
  expect(paths).toEqual(['/logic', '/fight', '/fight', '/logic'])
  expect(roles).toEqual([5])
  manager.closeSocket()
  expect(client.isOpen).toBe(false)
})

test.each([
  ['ws', 'ws://plain:1/fight'],
  ['wss', 'wss://secure:2/fight'],
])('over %s the fight is at %s', (header, address) => {
  const match = { ...new PTCL_S_Match_Result(), fightServerIp: 'plain', fightServerPort: 1 }
  const opened: string[] = []
  Socket.open = url => {
    opened.push(url)
    return {} as never
  }
  SocketClient.contentHeader = header
  LoginFightControl.getInstance().connectServer({
    ...match,
    fightServerIpSSL: 'secure',
    fightServerPortSSL: 2,
  })
  Socket.open = nodeSocket
  SocketClient.contentHeader = 'ws'
  expect(opened).toEqual([address])
})

test('only who has logged in gets answers', async () => {
  let asked = 0
  answer(mall.Role_OnExchange, () => void asked++)
  await line.connect()
  SendLogin.__cs__p_login_validate({ ...(await line.letIn()), accountname: 'bob' })
  await until(() => heard.includes('validated 0'))
  const waits = watchWaits()
  SendMall.__cs__p_role_onexchange({})
  await until(() => waits.length === 2)
  expect(asked).toBe(0)
})

test('a player who logs in elsewhere leaves here, and this client does not come back by itself', async () => {
  const { elsewhere } = await logInElsewhere()
  await until(() => heard.includes('close 4001'))
  time.pass(10_000)
  expect(logic.isOpen).toBe(false)
  elsewhere.close()
})

test('a client that could not hear of that, since its line was dead, does not send the other away', async () => {
  line.hush()
  const { elsewhere } = await logInElsewhere()
  logic.renew()
  await until(() => heard.includes('close 4001'))
  time.pass(10_000)
  await settle()
  expect([logic.isOpen, elsewhere.readyState]).toEqual([false, WebSocket.OPEN])
  elsewhere.close()
})

async function passMinutes(count: number): Promise<void> {
  for (let passed = 0; passed < 2 * count; passed++) {
    time.skip(30_000)
    runTimers()
    await settle()
  }
}

test('a player who says nothing is still there, and one whose device has lost its network has soon left', async () => {
  const { players } = line.server.game
  await passMinutes(10)
  expect(players.size).toBe(1)
  line.isDown = true
  line.hush()
  await passMinutes(7)
  expect(players.size).toBe(0)
})

test('the connection of a battle lets nobody in to play their role there as well', () => {
  expect(new Stranger(line.server.game, 'Annabel', 3, '/fight').enter()).toBe(false)
})

test('who is still on the way in hears of a new mail only in the data of the login', () => {
  const who = new Stranger(line.server.game, 'Annabel')
  who.choose()
  const told: number[] = []
  who.listen = id => told.push(id)
  sendMail(who.player.role, { title: 'Hello', fromName: 'Bob', msg: 'Are you there?' })
  expect(told).toEqual([])
  const { roleMail } = who.ask(login.Role_SynRoleData, {})!
  expect(roleMail.mails.values.map(({ title }) => title)).toContain('Hello')
  sendMail(who.player.role, { title: 'Welcome', fromName: 'Bob', msg: 'There you are!' })
  expect(told.at(-1)).toBe(roleemail.Role_SynMailData.id)
})

test("a role's data, which take longest, come once for each time it is chosen", () => {
  const who = new Stranger(line.server.game, 'Annabel')
  expect(who.enter()).toBe(true)
  expect(who.ask(login.Role_SynRoleData, {})).toBeUndefined()
  expect(who.enter()).toBe(true)
})

test('a reply that cannot be written is a refusal, and the player goes on', () => {
  const who = new Stranger(line.server.game, 'Annabel')
  who.enter()
  const refused = vi.spyOn(who.player, 'refuse')
  answer(mall.Role_OnExchange, () => ({ prize: [{ dropType: 1 }, null] }))
  expect(who.ask(mall.Role_OnExchange, {})).toBeUndefined()
  expect([refused.mock.calls, takeErrors().length]).toEqual([[[mall.Role_OnExchange.id]], 1])
})

test('accounts that nobody plays with cost the others no time', () => {
  const { accounts } = line.server.game
  let looks = 0
  const guest = accounts.login('guest', 'token')!
  Object.defineProperty(guest, 'roles', { get: () => void looks++ })
  for (let times = 0; times < 100; times++) accounts.world(1).find('1')
  expect(looks).toBeLessThan(2)
})

test('what is no message is never answered like one: its check holds no key', async () => {
  let asked = 0
  answer(login.Login_Ping, () => void asked++)
  const { elsewhere, frames } = await logInElsewhere()
  elsewhere.send(frames.refuse(login.Login_Ping.id))
  await until(() => elsewhere.readyState === WebSocket.CLOSED)
  expect(asked).toBe(0)
})

test.each([
  ['does not take the call', () => createServer().listen(0)],
  ['takes the call and is silent', () => new WebSocketServer({ port: 0 })],
])('a server that %s is given up', async (_, open) => {
  const server = open()
  await call(server)
  await until(() => heard.includes('close 1006'))
  await settle()
  expect(heard.at(-1)).toBe('close 1006')
  expect(logic.isOpen).toBe(false)
  server.close()
})

test('messages that are unknown or cannot be read are skipped', async () => {
  const times: number[] = []
  const calls = await callOneThatSays(frames => [
    frames.put(1, Buffer.alloc(5)),
    frames.put(login.Role_ModifyTime.id, Buffer.alloc(9, 255)),
    frames.put(login.Role_ModifyTime.id, PTCL_S_Role_ModifyTime.encode({ currTime: 7 })),
  ])
  manager.registerMsg(login.Role_ModifyTime, ({ currTime }) => void times.push(currTime))
  await until(() => times.length)
  expect([times, calls.length]).toEqual([[7], 1])
})

test('a message that ends the connection is the last one, whatever follows it', async () => {
  const calls = await callOneThatSays(frames => [
    frames.put(login.Role_ModifyTime.id, PTCL_S_Role_ModifyTime.encode({})),
    Buffer.alloc(100, 1),
  ])
  manager.registerMsg(login.Role_ModifyTime, () => manager.closeSocket())
  await until(() => heard.includes('close 1000'))
  time.pass(10_000)
  await settle()
  expect([calls.length, logic.isOpen]).toEqual([1, false])
})

/** Connects the client to another server. */
async function call(server: ReturnType<typeof createServer> | WebSocketServer): Promise<void> {
  await new Promise(done => server.once('listening', done))
  heard.length = 0
  manager.connectSocket('localhost', String((server.address() as AddressInfo).port), SocketType.logic)
}

/** Connects the client to a server that says all this at once. Gives the calls that it takes. */
async function callOneThatSays(words: (frames: Frames) => Uint8Array[]): Promise<WebSocket[]> {
  const calls: WebSocket[] = []
  const server = new WebSocketServer({ port: 0 })
  server.on('connection', client => {
    let index = 0
    const frames = new Frames(() => ++index)
    client.send(Buffer.concat([frames.greet('session'), ...words(frames)]))
    calls.push(client)
  })
  onTestFinished(() => void server.close())
  await call(server)
  return calls
}

/** The player of these tests, or somebody else, on another client. */
async function logInElsewhere(name?: string) {
  const elsewhere = new WebSocket(`${line.server.address.replace('http', 'ws')}logic`)
  let index = 0
  const frames = new Frames(() => ++index)
  await new Promise(done => elsewhere.once('open', done))
  elsewhere.send(frames.greet(''))
  elsewhere.send(frames.put(login.Login_Validate.id, PTCL_C_Login_Validate.encode(await line.letIn(name))))
  await new Promise(done => elsewhere.once('message', done))
  return { elsewhere, frames }
}

/** What the player sees of waiting. */
function watchWaits(): string[] {
  const waits: string[] = []
  manager.overlay = { show: () => waits.push('show'), hide: () => waits.push('hide') }
  return waits
}
