import { mkdtempSync } from 'node:fs'
import { rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { scriptsUnderWay } from '@/common/subloading/onDemand'
import { type Fetcher, loader } from '@/engine/Loader'
import { fileFetcher } from '@/engine/node/fileFetcher'
import { nodeSocket } from '@/engine/node/nodeSocket'
import { TestTime } from '@/engine/node/TestTime'
import { Socket } from '@/engine/Socket'
import { stage } from '@/engine/Stage'
import { type RunningServer, startServer } from '../../server/server'
import { CONTENT } from '../../tools/content'
import { type Look, lookAt } from './lookAt'
import { Player } from './Player'

/** The stage runs at half rate. */
const FRAME_MS = 33

/** Lets everything that is ready in this process have its turn: replies, files, connections. */
const turn = (): Promise<void> => new Promise(resolve => setImmediate(resolve))

/** The whole client in Node, with the server in the same process. Time passes only while the player waits. */
class NodeGame extends Player {
  private readonly time = new TestTime()
  private readonly eyes = lookAt(stage)
  private filesUnderWay = 0

  constructor(
    private readonly server: RunningServer,
    private readonly home: string,
    lost?: readonly string[],
  ) {
    super(lost)
    loader.fetcher = this.watched(fileFetcher(CONTENT))
    Socket.open = nodeSocket
  }

  async wait(ms: number): Promise<void> {
    for (let left = ms; left > 0; left -= FRAME_MS) {
      do await turn()
      while (this.filesUnderWay || scriptsUnderWay.size)
      this.time.pass(Math.min(left, FRAME_MS), FRAME_MS)
    }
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

  private watched(files: Fetcher): Fetcher {
    return {
      ...files,
      bytes: async url => {
        if (this.lost.has(url)) return undefined
        this.filesUnderWay++
        return files.bytes(url).finally(() => void this.filesUnderWay--)
      },
    }
  }
}

/** Starts the game. One test file plays one game: its singletons live as long as the file. */
export async function startGame(lost?: readonly string[]): Promise<Player> {
  const home = mkdtempSync(join(tmpdir(), 'game-'))
  const server = await startServer({ port: 0, dataFile: join(home, 'accounts.json') })
  const game = new NodeGame(server, home, lost)
  // Loaded before the game asks for it, so that no frame passes meanwhile.
  await import('@/game')
  const { GameEntry } = await import('@/GameEntry')
  new GameEntry()
  return game
}
