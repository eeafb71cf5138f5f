import type { WebSocket } from 'ws'
import type { Codec, Given, Message } from '@/common/net/Message'
import { login } from '@/modules/protocol/login'
import { receive } from '../../server/net/requests'
import { type Game, Player } from '../../server/player'
import { int64Of } from '../../server/wire'

type Asking<Q, R> = Message<Q, R> & { request: Codec<Q> }

/** Where a frame's message begins, and what follows it. */
const [HEAD, TAIL] = [12, 4]

/**
 * Somebody who plays without a client: says to the server whatever they like, and hears the replies at once. No bytes
 * travel, so a test can say thousands of things in a second.
 */
export class Stranger {
  readonly player: Player
  /** Sees everything that the server says, replies included. */
  listen: (id: number, content: Uint8Array) => void = () => {}
  private reply: Uint8Array | undefined
  private asked = 0
  private readonly socket = {
    send: (bytes: Uint8Array, done?: () => void) => {
      this.hear(bytes)
      done?.()
    },
    close() {},
    terminate() {},
  } as unknown as WebSocket

  constructor(
    game: Game,
    readonly name: string,
    readonly zone = 3,
    path = '/logic',
  ) {
    this.player = new Player(game, name, path)
    this.player.join(this.socket, [])
  }

  /** Their page is closed; or their line breaks, with code 1006, and the server waits a while for them. */
  vanish(code = 1001): void {
    this.player.part(this.socket, code)
  }

  /** Gives the reply; nothing, if the message is refused or has none. */
  ask<Q, R>(message: Asking<Q, R>, content: Given<Q>): R | undefined {
    const reply = this.askBytes(message.id, message.request.encode(content))
    return reply && message.reply!.decode(reply)
  }

  askBytes(id: number, content: Uint8Array): Uint8Array | undefined {
    const body = new Uint8Array(4 + content.length)
    body.set(content, 4)
    this.reply = undefined
    this.asked = id
    receive(this.player, { id, body, isControl: false })
    return this.reply
  }

  /** Chooses the role, a new one if there is none, and has none of its data yet. */
  choose(): void {
    const { name, zone } = this
    this.ask(login.Login_Validate, { accountname: name, password: name, platformID: 1, zone })
    const roles = () => this.ask(login.Login_RequestRole, {})?.roles?.keys ?? []
    if (!roles().length) this.ask(login.Login_CreateRole, { name })
    const [roleId = int64Of(0)] = roles()
    this.ask(login.Login_ChooseRole, { roleId })
  }

  /** Comes into the game. Tells whether all of the role's data have come. */
  enter(): boolean {
    this.choose()
    let isHome = false
    const { listen } = this
    this.listen = (id, content) => {
      if (id === login.Role_Fight_Reconnect.id) isHome = true
      listen(id, content)
    }
    const data = this.ask(login.Role_SynRoleData, {})
    this.listen = listen
    return !!data && isHome
  }

  private hear(bytes: Uint8Array): void {
    const view = new DataView(bytes.buffer, bytes.byteOffset)
    const [index, id] = [view.getUint32(4), view.getUint32(HEAD)]
    if (!index) return
    const content = bytes.subarray(HEAD + 4, bytes.length - TAIL)
    if (id === this.asked) this.reply = content
    this.listen(id, content)
  }
}
