import { mkdtempSync } from 'node:fs'
import { readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as realTime } from 'node:timers/promises'
import type { WebSocket as NodeSocket } from 'ws'
import { scriptsUnderWay } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { clock } from '@/engine/clock'
import { InputSprite } from '@/engine/InputSprite'
import { type Fetcher, loader } from '@/engine/Loader'
import { fileFetcher } from '@/engine/node/fileFetcher'
import { nodeSocket } from '@/engine/node/nodeSocket'
import { TestTime } from '@/engine/node/TestTime'
import { Socket } from '@/engine/Socket'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { storage } from '@/engine/Storage'
import { timer } from '@/engine/Timer'
import { tellPage } from '@/globals/PageGlobals'
import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import type * as BattleScript from '@/modules/battle/battleScript'
import { meetHost } from '@/platform/meetHost'
import { declarePage } from '@/platform/page'
import { Dice } from '../../server/dice'
import { mailsOf, tellChanged } from '../../server/mailbox'
import type { RunningServer } from '../../server/server'
import { dayOf, now, runTimers, startOf } from '../../server/time'
import { CONTENT } from '../../tools/building/jobs'
import { type HostName, type SimulatedHost, simulateHost } from '../../tools/hosts/simulateHost'
import { type Look, lookAt } from './lookAt'
import { Player } from './Player'
import { testServer } from './testServer'
import { settle } from './wires'

/** The stage runs at half rate. */
const FRAME_MS = 33
/** With this a browser ends the connections of a page that goes. */
const GOING_AWAY = 1001
/** Scenarios begin at noon of one Saturday, so that what the calendar brings is the same whenever they run. */
const FIRST_DAY = new Date(2026, 11, 26, 12).getTime()

const later = (answer: () => void, ms = 1): void => void timer.once(ms, answer, answer)

function delay(socket: WebSocket, ms: number): void {
  let listener: WebSocket['onmessage'] = null
  socket.addEventListener('message', event => later(() => listener?.call(socket, event), ms))
  Object.defineProperty(socket, 'onmessage', {
    set(given: WebSocket['onmessage']) {
      listener = given
    },
  })
}

const fieldsIn = (sprite: Sprite): InputSprite[] =>
  sprite instanceof InputSprite ? [sprite] : sprite.drawOrder.flatMap(fieldsIn)

/**
 * The whole client in Node, with the server in the same process. Time passes only while the player waits, and stands
 * still while files, scripts, web replies and messages are on their way: a busy machine changes nothing.
 */
export class NodeGame extends Player {
  /** The addresses that the game has asked for: of the web service, and of its connections. */
  readonly asked: string[] = []
  /** On: neither the web service nor the game server can be reached. */
  isOffline = false
  /** What the servers say comes so much later, on connections that are opened from now on. */
  lagMs = 0
  /** Each file takes so long. Scripts are there at once. */
  fileMs = 0
  /** Only in a game that was opened in a simulated host. */
  host!: SimulatedHost
  /** On: no frame runs, as on a hidden page, while time passes for everybody else. */
  isFrozen = false

  private readonly time: TestTime
  private readonly eyes = lookAt(stage)
  private readonly sockets: WebSocket[] = []
  private underWay = 0

  constructor(
    server: RunningServer,
    private readonly home: string,
    lost?: readonly string[],
    date = FIRST_DAY,
  ) {
    super(server, lost)
    this.time = new TestTime(date)
    // Each client of a server has a luck of its own, and the same in every run.
    const luck = new Dice(`client ${server.game.players.size} at ${date}`)
    clock.random = () => luck.next()
    browser.address = server.address
    loader.fetcher = this.watched(fileFetcher(CONTENT))
    this.watchNetwork()
  }

  get date(): number {
    return clock.date()
  }

  async wait(ms: number): Promise<void> {
    for (let left = ms; left > 0; left -= FRAME_MS) {
      const games = this.company as NodeGame[]
      await settle(() => games.some(game => game.isBusy()))
      for (const game of games) game.passFrame(Math.min(left, FRAME_MS))
    }
  }

  private isBusy(): unknown {
    return this.underWay || scriptsUnderWay.size
  }

  private passFrame(ms: number): void {
    if (this.isFrozen) this.time.skip(ms)
    else this.time.pass(ms, FRAME_MS)
    runTimers()
  }

  /** The page is closed, and its browser says so to the servers. Gives what its device has stored. */
  close(): [key: string, text: string][] {
    if (this.company.includes(this)) this.company.splice(this.company.indexOf(this), 1)
    for (const socket of this.sockets.splice(0)) socket.close(GOING_AWAY)
    return [...(storage as unknown as { unsaved: Map<string, string> }).unsaved]
  }

  /** The page is hidden for a time, in which no frame runs, and shown again. */
  async hide(ms: number): Promise<void> {
    for (const isVisible of [false, true]) {
      Object.defineProperty(browser, 'isVisible', { value: isVisible, configurable: true })
      browser.event('visibilitychange')
    }
    this.time.pass(ms, ms)
    runTimers()
    await settle()
  }

  /** Stays logged in until so many midnights have passed, each noticed by both sides. It takes next to no real time. */
  async passDays(days = 1): Promise<void> {
    for (let passed = 0; passed < days; passed++) {
      await this.hide((startOf(dayOf() + 1) - now()) * 1000)
      await this.wait(1500)
    }
  }

  /** The connections break, as in a tunnel. Unless the game `isOffline`, it takes them up again at once. */
  cutLine(): void {
    for (const socket of this.sockets.splice(0)) (socket as unknown as NodeSocket).terminate()
  }

  /** The connections are dead, and neither end is told, as when a phone changes to another network. */
  hushLine(): void {
    for (const socket of this.sockets.splice(0)) {
      ;(socket as unknown as NodeSocket).pause()
      Object.assign(socket, { onmessage: null, send() {}, close() {} })
    }
  }

  /** The server crashes, and so much later another one starts from what was written by then, at the same address. */
  async restartServer(downMs: number): Promise<void> {
    const file = join(this.home, 'accounts.json')
    // The server writes each second, by real time, of which a whole battle takes less.
    await realTime(1500)
    const written = await readFile(file)
    await this.server.stop()
    await writeFile(file, written)
    await this.wait(downMs)
    Object.assign(
      this.server,
      await testServer(this.home, undefined, Number(new URL(this.server.address).port)),
    )
  }

  async inBattle<Given, Answer>(
    use: (battle: typeof BattleScript, given: Given) => Answer,
    given?: Given,
  ): Promise<Answer> {
    return use(await import('@/modules/battle/battleScript'), given as Given)
  }

  async enterBattle(setup: BattleSetup): Promise<void> {
    const { enterGame } = await import('@/modules/battle/battleScript')
    enterGame(setup)
    await this.see('ViewPveContainer')
  }

  async stop(): Promise<void> {
    await this.server.stop()
    await rm(this.home, { recursive: true })
  }

  protected async look<K extends keyof Look>(
    question: K,
    ...about: Parameters<Look[K]>
  ): Promise<ReturnType<Look[K]>> {
    return (this.eyes[question] as (...args: unknown[]) => ReturnType<Look[K]>)(...about)
  }

  protected async press(x: number, y: number): Promise<void> {
    stage.pointer.down(x, y)
    await this.wait(FRAME_MS)
    stage.pointer.up(x, y, 0, true)
  }

  protected async takeTime(): Promise<void> {
    stage.pointer.forgetTap()
  }

  protected async touch(how: 'down' | 'move' | 'up', x: number, y: number): Promise<void> {
    stage.pointer[how](x, y)
  }

  protected async type(text: string): Promise<void> {
    const field = fieldsIn(stage).find(({ focused }) => focused)
    if (!field) throw new Error('No field takes the text.')
    field.type(text)
    field.blur()
  }

  private counted<T>(coming: Promise<T>): Promise<T> {
    this.underWay++
    return coming.finally(() => void this.underWay--)
  }

  private async late<T>(file: T): Promise<T> {
    if (this.fileMs) await new Promise<void>(done => later(done, this.fileMs))
    return file
  }

  private watched(files: Fetcher): Fetcher {
    // Files come by their own names, as a scenario knows them.
    const isLost = (url: string): boolean => this.lost.has(url) || url.startsWith('resource/dynamic/')
    return {
      ...files,
      bytes: async url => (isLost(url) ? undefined : this.late(await this.counted(files.bytes(url)))),
    }
  }

  private watchNetwork(): void {
    const { fetch } = globalThis
    const { host } = new URL(this.server.address)
    const isOwn = (url: unknown): boolean => String(url).includes(`//${host}/`)
    globalThis.fetch = async (url, init) => {
      if (!isOwn(url)) return fetch(url, init)
      this.asked.push(String(url))
      if (this.isOffline) throw new Error('There is no network.')
      return this.counted(fetch(url, init).then(async reply => new Response(await reply.text(), reply)))
    }
    Socket.open = (url, protocols) => {
      if (!isOwn(url)) return nodeSocket(url, protocols)
      this.asked.push(url)
      // The local server has no certificate. A path that it doesn't know is refused.
      const socket = nodeSocket(url.replace(/^wss:/, 'ws:') + (this.isOffline ? '/nowhere' : ''), protocols)
      this.sockets.push(socket)
      if (this.lagMs) delay(socket, this.lagMs)
      return socket
    }
  }
}

export interface Opening {
  /** Files that cannot be had. */
  lost?: readonly string[]
  /** A simulated host by its name, or what runs before the game's first script, as a host's own script would. */
  host?: HostName | ((game: NodeGame) => void)
}

/** Opens the game as a player would. One test file plays one game: its singletons live as long as the file. */
export async function openGame({ lost, host }: Opening = {}): Promise<NodeGame> {
  const home = mkdtempSync(join(tmpdir(), 'game-'))
  const server = await testServer(home)
  return boot(new NodeGame(server, home, lost), host)
}

/** For `anotherPlayer.ts`, which calls it in a copy of all modules. */
export function openBeside(
  first: NodeGame,
  query: string,
  stored: [key: string, text: string][] = [],
  host?: HostName,
): Promise<NodeGame> {
  for (const [key, text] of stored) storage.setItem(key, text)
  const game = new NodeGame(first.server, '', [], first.date)
  browser.address += query
  game.company = first.company
  game.company.push(game)
  return boot(game, host)
}

async function boot(game: NodeGame, host?: Opening['host']): Promise<NodeGame> {
  // Loaded before the game asks for it, so that no frame passes meanwhile.
  await import('@/game')
  const { GameEntry } = await import('@/GameEntry')
  tellPage({ m_log_on_off: false })
  if (typeof host === 'string') game.host = simulateHost(host, game.server.address, later)
  else host?.(game)
  declarePage('')
  await meetHost()
  new GameEntry()
  return game
}

/** A new player, logged in and at home. */
export async function newPlayer(name?: string): Promise<NodeGame> {
  const game = await openGame()
  await game.logIn(name)
  await game.reachHome()
  return game
}

/** A player at home who has all functions open, and enough of everything to try them. */
export async function veteran(name?: string): Promise<NodeGame> {
  const game = await openGame()
  await game.logInAsVeteran(name)
  await game.reachHome()
  // Whoever runs short of something in a scenario is to hear so, and not to be led to the welcome gifts.
  const { role } = game.onServer
  for (const mail of mailsOf(role)) mail.isClaimed = true
  tellChanged(role, mailsOf(role))
  return game
}

/** The game as far as its loading screen's full bar, for tests of the framework: nobody logs in. */
export async function startGame(lost?: readonly string[]): Promise<NodeGame> {
  await import('@/game')
  const { Launch } = await import('@/modules/login/Launch')
  Object.assign(Launch.getInstance(), { begin() {}, enterStateGameLaunch() {} })
  return openGame({ lost })
}
