import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import type { Accounts } from '../accounts'
import { hostOf, isOwnPage, pathOf } from './addresses'
import { answers, type Call } from './answers'
import { sendFile } from './files'

/**
 * In a frame the game would log its player in unseen, which ends the game that they play in another tab, and take taps that
 * they meant for the page around it.
 */
const ONLY_OWN_FRAMES = "frame-ancestors 'self'"

/** Answers what browsers ask over HTTP: by a file of `answers/`, or by one of these folders. */
export function answerQuestions(http: Server, accounts: Accounts, folders: readonly string[]): void {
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
  response.setHeader('Content-Security-Policy', ONLY_OWN_FRAMES)
  const path = pathOf(request)
  // So a link that was put together carelessly begins. From there the page would look for all else in the wrong place.
  if (/^\/\/+$/.test(path)) {
    response.writeHead(302, { Location: `/${request.url!.slice(path.length)}` }).end()
    return
  }
  const answer = answers.get(path)
  if (answer) {
    const reply = await answer(callOf(request, response, accounts))
    response.setHeader('Content-Type', 'application/json; charset=utf-8')
    response.setHeader('Cache-Control', 'no-store')
    response.end(JSON.stringify(reply))
    return
  }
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
