import { type ChildProcess, fork } from 'node:child_process'
import { once } from 'node:events'
import { request as ask } from 'node:http'
import type { Connect } from 'vite'
import { CONTENT } from '../content'
import { SERVER_SCRIPT } from './serverScript'

/** Addresses of sources and libraries. A page asks for thousands, and the game server need not be asked: it has none. */
const SOURCES = /^\/(@|(src|node_modules|tools|content)\/)/

/** The game server behind `npm run dev`: a process of its own, which begins anew when its sources have changed. */
export class GameProcess {
  /** Any free one at the first start; the processes that follow take the same. */
  port = 0
  private process?: ChildProcess
  private ready?: Promise<void>

  start(): Promise<void> {
    this.ready = this.begin(this.process)
    return this.ready
  }

  private async begin(former?: ChildProcess): Promise<void> {
    if (former?.connected) {
      const ended = once(former, 'exit')
      // It saves the accounts, and ends.
      former.disconnect()
      await ended
    }
    const env = { ...process.env, PORT: String(this.port), HOST: '' }
    this.process = fork(SERVER_SCRIPT, [CONTENT], { env, execArgv: ['--enable-source-maps'] })
    const [address] = await Promise.race([once(this.process, 'message'), once(this.process, 'exit')])
    if (typeof address !== 'string') throw new Error('The game server does not start: the terminal says why.')
    this.port = Number(new URL(address).port)
  }

  /** Answers what the game server knows, and leaves the rest to others. Waits while it begins anew. */
  readonly answer: Connect.NextHandleFunction = async (request, response, next) => {
    if (SOURCES.test(request.url!)) return next()
    await this.ready?.catch(() => {})
    const { method, headers, url: path } = request
    const question = ask({ host: '127.0.0.1', port: this.port, method, headers, path }, reply => {
      if (reply.statusCode === 404) {
        reply.resume()
        next()
        return
      }
      response.writeHead(reply.statusCode!, reply.headers)
      reply.pipe(response)
    })
    question.on('error', next)
    request.pipe(question)
  }
}
