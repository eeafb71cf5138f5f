import { createServer } from 'node:http'
import type { AddressInfo, Socket } from 'node:net'
import { resolve, sep } from 'node:path'
import { Accounts } from './accounts'
import { takeCall } from './net/callers'
import { acceptConnections } from './net/connections'
import { answerQuestions } from './net/questions'
import type { Game } from './player'

/** A download that has stood still for so long is given up. */
const STALLS_MS = 2 * 60_000

/** Browsers send some twenty. */
const MOST_HEADERS = 100

interface ServerOptions {
  /** 0: any free one. */
  port: number
  /** The interface to listen on; without it, only this machine is served. */
  host?: string
  /** Where the accounts are kept. */
  dataFile: string
  /** Folders with the page and the content. */
  folders?: readonly string[]
}

export interface RunningServer {
  /** Where the page is, such as "http://localhost:8080/". */
  address: string
  /** Who plays there. */
  game: Game
  stop(): Promise<void>
}

/** Starts the local game server: page, content, HTTP answers and the client's connections on one port. */
export async function startServer(options: ServerOptions): Promise<RunningServer> {
  const folder = options.folders?.find(each => resolve(options.dataFile).startsWith(resolve(each) + sep))
  if (folder) throw new Error(`Everybody can read what is in ${folder}. Keep the accounts elsewhere.`)
  const accounts = new Accounts(options.dataFile)
  const http = createServer()
  // Else what nobody takes would stay in memory, and its file open.
  http.setTimeout(STALLS_MS)
  http.maxHeadersCount = MOST_HEADERS
  http.on('connection', takeCall)
  /** Also those that still wait for their turn, or have become a player's. */
  const calls = new Set<Socket>()
  http.on('connection', (call: Socket) => calls.add(call.once('close', () => calls.delete(call))))
  answerQuestions(http, accounts, options.folders ?? [])
  const connections = acceptConnections(http, accounts, !options.host)

  async function stop(): Promise<void> {
    connections.stop()
    const closed = new Promise(resolve => http.close(resolve))
    for (const call of calls) call.destroy()
    await closed
    await accounts.close()
  }

  await new Promise<void>((resolve, reject) => {
    // Later, a call that cannot be taken is no reason to end.
    http.on('error', reject).listen(options.port, options.host || '127.0.0.1', () => resolve())
  }).catch(async error => {
    await stop()
    throw error
  })
  return {
    address: `http://localhost:${(http.address() as AddressInfo).port}/`,
    game: connections.game,
    stop,
  }
}
