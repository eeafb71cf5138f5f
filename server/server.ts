import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo, Socket } from 'node:net'
import { resolve, sep } from 'node:path'
import { Accounts } from './accounts'
import { answers } from './answers'
import { acceptConnections } from './connections'
import { sendFile } from './files'
import type { Game } from './player'

export interface ServerOptions {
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
  const http = createServer((request, response) => {
    handle(request, response).catch(error => {
      console.error(`${request.method} ${pathOf(request)}:`, error)
      if (!response.headersSent) response.writeHead(500)
      response.end()
    })
  })
  const connections = acceptConnections(http, accounts, !options.host)

  async function handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const path = pathOf(request)
    const answer = answers.get(path)
    if (answer) {
      await turnOf(request.socket)
      if (request.socket.destroyed) return
      const query = new URLSearchParams(request.url?.slice(path.length))
      const {
        host = 'localhost',
        cookie: cookies = '',
        'sec-fetch-site': asker = 'same-origin',
      } = request.headers
      const setCookie = (cookie: string): void => {
        if (asker === 'same-origin') response.setHeader('Set-Cookie', cookie)
      }
      const reply = await answer({ query, host, accounts, cookies, setCookie })
      response.setHeader('Content-Type', 'application/json; charset=utf-8')
      response.setHeader('Cache-Control', 'no-store')
      response.end(JSON.stringify(reply))
      return
    }
    if (await sendFile(request, response, path, options.folders ?? [])) return
    response.writeHead(404).end()
  }

  async function stop(): Promise<void> {
    connections.stop()
    http.closeAllConnections()
    await new Promise(resolve => http.close(resolve))
    await accounts.close()
  }

  await new Promise<void>((resolve, reject) => {
    http.once('error', reject).listen(options.port, options.host || '127.0.0.1', () => resolve())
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

/** By connection: when its last request has its turn. */
const turns = new WeakMap<Socket, Promise<void>>()

/** Many requests may come at once. The others have their turn before each of them. */
function turnOf(socket: Socket): Promise<void> {
  const turn = (turns.get(socket) ?? Promise.resolve()).then(
    () => new Promise<void>(done => setImmediate(done)),
  )
  turns.set(socket, turn)
  return turn
}

const pathOf = (request: IncomingMessage): string => request.url?.split('?')[0] ?? '/'
