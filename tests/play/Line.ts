import { mkdtempSync, rmSync } from 'node:fs'
import { type AddressInfo, connect, createServer, type Socket as TcpSocket } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Given, Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { type PTCL_C_Login_Validate, RecieveLogin, SendLogin } from '@/modules/protocol/login'
import type { ServerList } from '@/modules/servechoose/vos/serverList'
import { answerings } from '../../server/messages'
import type { Player } from '../../server/player'
import type { RunningServer } from '../../server/server'
import { testServer } from './testServer'
import { settle } from './wires'

/** Game time between two looks, and that after which nothing more is to be expected. */
const STEP_MS = 20
const PATIENCE_MS = 60_000
const ALL = { client: Number.POSITIVE_INFINITY, server: Number.POSITIVE_INFINITY }

/** What the server does with a message from now on. */
export function answer<Q>(message: Message<Q>, give: (asked: Q, player: Player) => unknown): void {
  answerings.set(message.id, { message, answer: give })
}

/** A game server, and the line between it and the client, which can break in every way. */
export class Line {
  port = ''
  /** New connections come to nothing. */
  isDown = false
  /** So many more bytes pass towards the client, or towards the server; then the line is cut. */
  left = { ...ALL }
  /** How many pass towards the client once the connection is taken up. */
  later = ALL.client
  /** What became of the connection, as its owner hears it. */
  readonly heard: string[] = []

  private readonly ends = new Set<TcpSocket>()
  private readonly listener = createServer(client => {
    if (this.isDown) {
      client.destroy()
      return
    }
    const far = connect(Number(new URL(this.server.address).port), 'localhost')
    this.pipe(client, far, 'server')
    this.pipe(far, client, 'client')
  })

  private constructor(
    readonly server: RunningServer,
    private readonly home: string,
    /** Lets game time pass. */
    private readonly pass: (ms: number) => unknown,
  ) {
    RecieveLogin.handle({
      __sc__p_login_validate: ({ key, isSucceed }) => {
        MessageManager.getInstance().getSocketByType(SocketType.logic).serverKey = key
        this.heard.push(`validated ${isSucceed}`)
      },
    })
  }

  static async open(pass: (ms: number) => unknown): Promise<Line> {
    const home = mkdtempSync(join(tmpdir(), 'line-'))
    const line = new Line(await testServer(home), home, pass)
    await new Promise<void>(done => line.listener.listen(0, done))
    line.port = String((line.listener.address() as AddressInfo).port)
    return line
  }

  /** Game time passes only when both ends have heard all that the other has said. */
  async until(holds: () => unknown): Promise<void> {
    for (let waited = 0; waited < PATIENCE_MS; waited += STEP_MS) {
      await settle()
      if (holds()) return
      await this.pass(STEP_MS)
    }
    throw new Error(`It has not come about: ${holds}`)
  }

  /** A new connection on a whole line. */
  async connect(): Promise<void> {
    Object.assign(this, { isDown: false, left: { ...ALL }, later: ALL.client })
    this.heard.length = 0
    const manager = MessageManager.getInstance()
    manager.getSocketByType(SocketType.logic).reciever = {
      onConnect: () => this.heard.push('connect'),
      onIOError: () => this.heard.push('error'),
      onClose: (_, { code }) => this.heard.push(`close ${code}`),
      onSecurityError: () => {},
      recieveString: () => {},
      recieveByteArray: bytes => manager.recieveByteArray(bytes),
    }
    manager.connectSocket('localhost', this.port, SocketType.logic)
    await this.until(() => this.heard.includes('connect'))
  }

  async logIn(): Promise<void> {
    await this.connect()
    SendLogin.__cs__p_login_validate(await this.letIn())
    await this.until(() => this.heard.includes('validated 1'))
  }

  /** What a login gives the client to show to the game server. */
  async letIn(name = 'ann'): Promise<Given<PTCL_C_Login_Validate>> {
    const path = `gmsys/weblogic/webc/login.php?open_id=${name}&token=one`
    const reply = (await (await fetch(this.server.address + path)).json()) as ServerList
    return { accountname: reply.accountname, time: Number(reply.time), sign: reply.sign, zone: 1 }
  }

  cut(): void {
    for (const end of this.ends) end.destroy()
    this.left = { ...ALL, client: this.later }
    this.later = ALL.client
  }

  /** Nothing passes any more on the connections there are, and neither end is told. */
  hush(): void {
    for (const end of this.ends) end.pause()
  }

  /** The client gets a piece of data that is no frame of the game's. */
  garble(): void {
    const noise = Buffer.from([0x82, 20, ...Buffer.alloc(20, 1)])
    for (const end of this.ends) if (String(end.localPort) === this.port) end.write(noise)
  }

  async stop(): Promise<void> {
    this.cut()
    this.listener.close()
    await this.server.stop()
    rmSync(this.home, { recursive: true })
  }

  private pipe(from: TcpSocket, to: TcpSocket, towards: 'client' | 'server'): void {
    this.ends.add(from)
    // Else small pieces wait for each other, 40 ms at a time.
    to.setNoDelay()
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
