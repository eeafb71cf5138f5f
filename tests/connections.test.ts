import { mkdtempSync, rmSync } from 'node:fs'
import { connect, createServer, type Server, type Socket as TcpSocket } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeEach, expect, test } from 'vitest'
import { WebSocket } from 'ws'
import { Frames } from '@/common/net/Frames'
import type { IDataReciever } from '@/common/net/IDataReciever'
import type { Codec, Given, Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { nodeSocket } from '@/engine/node/nodeSocket'
import { TestTime } from '@/engine/node/TestTime'
import { Socket } from '@/engine/Socket'
import { PingControl } from '@/modules/ping/PingControl'
import { chat, RecieveChat, SendChat } from '@/modules/protocol/chat'
import type { Structure } from '@/modules/protocol/data/struct'
import { fight, RecieveFight, SendFight } from '@/modules/protocol/fight'
import { login, PTCL_C_Login_Validate, RecieveLogin, SendLogin } from '@/modules/protocol/login'
import { MessageRegister } from '@/modules/protocol/MessageRegister'
import { mall, SendMall } from '@/modules/protocol/mall'
import { Int64 } from '@/utils/Int64'
import type { LoginReply } from '../server/answers/login'
import { answerings } from '../server/messages'
import type { Player } from '../server/player'
import { startServer } from '../server/server'
import { Samples } from '../tools/protocol/samples'

const home = mkdtempSync(join(tmpdir(), 'connections-'))
const time = new TestTime()
Socket.open = nodeSocket
const server = await startServer({ port: 0, dataFile: join(home, 'accounts.json') })
const manager = MessageManager.getInstance()
const logic = manager.getSocketByType(SocketType.logic)

const ALL = { client: Number.POSITIVE_INFINITY, server: Number.POSITIVE_INFINITY }

/** Lies between client and server, and can cut their connection after any byte. */
class Wire {
  port = ''
  /** So many more bytes pass towards the client, or towards the server. */
  left = { ...ALL }
  /** How many pass towards the client when the connection has been taken up. */
  later = Number.POSITIVE_INFINITY
  private readonly ends = new Set<TcpSocket>()
  private readonly listener: Server = createServer(client => {
    const far = connect(Number(new URL(server.address).port), 'localhost')
    this.pipe(client, far, 'server')
    this.pipe(far, client, 'client')
  })

  async open(): Promise<void> {
    await new Promise<void>(done => this.listener.listen(0, done))
    this.port = String((this.listener.address() as { port: number }).port)
  }

  cut(): void {
    for (const end of this.ends) end.destroy()
    this.left = { ...ALL, client: this.later }
    this.later = Number.POSITIVE_INFINITY
  }

  /** Nothing passes any more, and neither end is told. New connections are not affected. */
  hush(): void {
    for (const end of this.ends) end.pause()
  }

  close(): void {
    this.cut()
    this.listener.close()
  }

  private pipe(from: TcpSocket, to: TcpSocket, towards: 'client' | 'server'): void {
    this.ends.add(from)
    from.on('error', () => {})
    from.on('close', () => this.ends.delete(from) && to.destroy())
    from.on('data', data => {
      const passing = data.subarray(0, this.left[towards])
      this.left[towards] -= passing.length
      if (passing.length === data.length) to.write(data)
      else to.write(passing, () => this.cut())
    })
  }
}

const wire = new Wire()
await wire.open()

afterAll(async () => {
  wire.close()
  await server.stop()
  rmSync(home, { recursive: true })
})

/** Lets the two ends talk until it holds. A little game time passes with every turn. */
async function until(holds: () => unknown): Promise<void> {
  while (!holds()) {
    await new Promise(done => setImmediate(done))
    time.pass(1)
  }
}

/** Time for the ends to say what they have to say. */
async function turns(): Promise<void> {
  for (let i = 0; i < 50; i++) await new Promise(done => setImmediate(done))
}

/** What the server does with a message, until the next test. */
function answer<Q>(message: Message<Q>, give: (asked: Q, player: Player) => unknown): void {
  answerings.set(message.id, { message, answer: give })
}

const heard: string[] = []
const owner: IDataReciever = {
  onConnect: () => heard.push('connect'),
  onIOError: () => heard.push('error'),
  onClose: (_, { code }) => heard.push(`close ${code}`),
  onSecurityError: () => {},
  recieveString: () => {},
  recieveByteArray: bytes => manager.recieveByteArray(bytes),
}
RecieveLogin.handle({
  __sc__p_login_validate({ key, isSucceed }) {
    logic.serverKey = key
    heard.push(`validated ${isSucceed}`)
  },
})

/** What a login gives the client to show to the game server. */
async function letIn(): Promise<Given<PTCL_C_Login_Validate>> {
  const login = await fetch(`${server.address}gmsys/weblogic/webc/login.php?open_id=ann&token=one`)
  const { accountname, time, sign } = (await login.json()) as LoginReply
  return { accountname, time: Number(time), sign }
}

async function logIn(): Promise<void> {
  logic.reciever = owner
  heard.length = 0
  manager.connectSocket('localhost', wire.port, SocketType.logic)
  await until(() => heard.includes('connect'))
  SendLogin.__cs__p_login_validate(await letIn())
  await until(() => heard.includes('validated 1'))
}

type Pushed = Message & { reply: Codec }

const ownAnswers = [...answerings]
beforeEach(async () => {
  wire.left = { ...ALL }
  wire.later = ALL.client
  MessageRegister.register()
  answerings.clear()
  for (const [id, each] of ownAnswers) answerings.set(id, each)
  manager.overlay = { show() {}, hide() {} }
  await logIn()
})

test('every declared message arrives as it was sent, both ways', async () => {
  const files = import.meta.glob<Record<string, unknown>>('../src/modules/protocol/*.ts', { eager: true })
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
  expect(messages).toHaveLength(559)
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
  await turns()
  expect(beats).toBe(0)
  time.pass(51_000)
  await until(() => beats === 2)
  PingControl.getInstance().stop()
  time.pass(100_000)
  await turns()
  expect(beats).toBe(2)
})

test('wherever the connection is cut, every message arrives once and in order', async () => {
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
      wire.left[towards] = bytes
      wire.later = bytes * 3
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
  wire.hush()
  SendMall.__cs__p_role_onexchange({ exchangeID: 7 })
  await until(() => waits.length === 2)
  expect(waits).toEqual(['show', 'hide'])
  expect(came).toEqual([7])
})

test('nobody waits for a message that has no answer, nor behind a connection that ended', async () => {
  const waits = watchWaits()
  SendMall.__cs__p_role_onexchange({})
  await until(() => waits.length === 2)
  wire.hush()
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
      return { errorcode: 0, roleID: new Int64(5) }
    })
  RecieveFight.handle({ __sc__p_fight_role_login: ({ roleID }) => void roles.push(roleID.low) })
  SendFight.__cs__p_fight_give_up({})
  const client = manager.getSocketByType(SocketType.fight)
  client.reciever = { ...owner, onConnect: () => SendFight.__cs__p_fight_role_login({ fightToken: 'x' }) }
  manager.connectSocket('localhost', wire.port, SocketType.fight)
  await until(() => roles.length)
  SendFight.__cs__p_fight_give_up({})
  await until(() => paths.length === 3)
  SendFight.__cs__p_fight_report_result_to_logic({})
  await until(() => paths.length === 4)
  expect(paths).toEqual(['/logic', '/fight', '/fight', '/logic'])
  expect(roles).toEqual([5])
  client.close()
})

test('only who has logged in gets answers', async () => {
  const waits = watchWaits()
  let asked = 0
  answer(mall.Role_OnExchange, () => void asked++)
  heard.length = 0
  manager.connectSocket('localhost', wire.port, SocketType.logic)
  await until(() => heard.includes('connect'))
  SendLogin.__cs__p_login_validate({ ...(await letIn()), accountname: 'bob' })
  await until(() => heard.includes('validated 0'))
  SendMall.__cs__p_role_onexchange({})
  await until(() => waits.length === 2)
  expect(asked).toBe(0)
})

test('a player who logs in elsewhere leaves here, and this client does not come back by itself', async () => {
  const elsewhere = new WebSocket(`${server.address.replace('http', 'ws')}logic`)
  const frames = new Frames(() => 1)
  await new Promise(done => elsewhere.once('open', done))
  elsewhere.send(frames.greet(''))
  elsewhere.send(frames.put(login.Login_Validate.id, PTCL_C_Login_Validate.encode(await letIn())))
  await until(() => heard.includes('close 4001'))
  time.pass(10_000)
  expect(logic.isOpen).toBe(false)
  elsewhere.close()
})

/** What the player sees of waiting. */
function watchWaits(): string[] {
  const waits: string[] = []
  manager.overlay = { show: () => waits.push('show'), hide: () => waits.push('hide') }
  return waits
}
