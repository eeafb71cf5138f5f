import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import type { Socket } from 'node:net'
import type { Duplex } from 'node:stream'
import type { Accounts } from '../accounts'
import { hostOf, isOwnPage, pathOf } from './addresses'
import { answers, type Call } from './answers'
import { sendFile } from './files'
import { askerOf, inTurn, type Kind } from './turns'

/**
 * In a frame the game would log its player in unseen, which ends the game that they play in another tab, and take taps that
 * they meant for the page around it.
 */
const ONLY_OWN_FRAMES = "frame-ancestors 'self'"

/** Answers what browsers ask over HTTP: by a file of `answers/`, or by one of these folders. */
export function answerQuestions(http: Server, accounts: Accounts, folders: readonly string[]): void {
  http.on('connection', socket => socket.prependListener('data', endAfterQuestion))
  http.on('upgrade', (_, socket) => socket.off('data', endAfterQuestion))
  http.on('request', (request, response) => {
    handle(request, response, accounts, folders).catch(error => {
      console.error(`${request.method} ${pathOf(request)}:`, error)
      if (!response.headersSent) response.writeHead(500)
      response.end()
    })
  })
}

async function handle(
  request: IncomingMessage,
  response: ServerResponse,
  accounts: Accounts,
  folders: readonly string[],
): Promise<void> {
  if (!mayAsk(request, response)) return
  response.setHeader('Content-Security-Policy', ONLY_OWN_FRAMES)
  const path = pathOf(request)
  // So a link that was put together carelessly begins. From there the page would look for all else in the wrong place.
  if (/^\/\/+$/.test(path)) {
    response.writeHead(302, { Location: `/${request.url!.slice(path.length)}` }).end()
    return
  }
  const answer = answers.get(path)
  if (answer) {
    const call = callOf(request, response, accounts)
    const reply = await inItsTurn(request, response, 'question', () => answer(call))
    response.setHeader('Content-Type', 'application/json; charset=utf-8')
    response.setHeader('Cache-Control', 'no-store')
    response.end(JSON.stringify(reply))
    return
  }
  await inItsTurn(request, response, 'file', () => {})
  if (await sendFile(request, response, path, folders)) return
  response.writeHead(404).end()
}

function callOf(request: IncomingMessage, response: ServerResponse, accounts: Accounts): Call {
  const isOwn = isOwnPage(request)
  return {
    query: new URLSearchParams(request.url?.slice(pathOf(request).length)),
    host: hostOf(request),
    accounts,
    cookies: (isOwn && request.headers.cookie) || '',
    setCookie(cookie) {
      if (isOwn) response.setHeader('Set-Cookie', cookie)
    },
  }
}

/** Whoever has gone before it is their turn gets no answer. */
const inItsTurn = (
  { socket }: IncomingMessage,
  response: ServerResponse,
  kind: Kind,
  answer: () => unknown,
): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const leaveLine = inTurn(askerOf(socket, kind), () => {
      try {
        resolve(answer())
      } catch (error) {
        reject(error)
      }
    })
    response.once('close', leaveLine)
  })

const QUESTION_END = '\r\n\r\n'

/**
 * Browsers wait for an answer before they ask again. Thousands of questions in one piece would all be read before the first
 * can be refused: so nothing is left of such a piece.
 */
function endAfterQuestion(this: Duplex, piece: Buffer): void {
  const end = piece.indexOf(QUESTION_END)
  if (end < 0 || end + QUESTION_END.length === piece.length) return
  piece.fill(0)
  this.destroy()
}

const underWay = new WeakSet<Socket>()

/**
 * Of questions that come in pieces of their own, only the first has a line whose end would close the file that is being
 * sent: with a thousand others, the server could soon open none any more. So each waits for the answer to the one before.
 */
function mayAsk({ socket, headers }: IncomingMessage, response: ServerResponse): boolean {
  const isEarly = underWay.has(socket)
  underWay.add(socket)
  response.once('close', () => underWay.delete(socket))
  // All questions stand in the address, so nobody need read on.
  const hasMore = Number(headers['content-length']) > 0 || 'transfer-encoding' in headers
  if (isEarly || hasMore) socket.destroy()
  return !socket.destroyed
}
