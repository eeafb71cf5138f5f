import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { resolve, sep } from 'node:path'
import { Accounts } from './accounts'
import { acceptConnections } from './net/connections'
import { answerQuestions } from './net/questions'
import type { Game } from './player'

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
  answerQuestions(http, accounts, options.folders ?? [])
  const connections = acceptConnections(http, accounts, !options.host)

  async function stop(): Promise<void> {
    connections.stop()
    http.closeAllConnections()
    await new Promise(resolve => http.close(resolve))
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
