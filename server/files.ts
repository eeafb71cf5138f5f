import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname } from 'node:path'
import send from 'send'

/** Kinds of files that are worth compressing; the builds put a `.gz` beside each. */
export const COMPRESSED: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.fui': 'application/json; charset=utf-8',
  '.atlas': 'application/json; charset=utf-8',
}

/** Files whose names change with their content. */
const LASTING = /^\/(assets|resource\/dynamic)\//

/** What shows before the game knows any such name: a browser uses what it has, and looks for newer ones meanwhile. */
const OPENING = /^\/(load\/|tooOld\.js$)/
const AT_ONCE_FOR_A_YEAR = 'public, max-age=60, stale-while-revalidate=31536000'

/** Sends the file from the first folder that has it. Tells whether one has. */
export async function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  folders: readonly string[],
): Promise<boolean> {
  const file = path.endsWith('/') ? `${path}index.html` : path
  const type = COMPRESSED[extname(file)]
  // A part of a file is a part of the file itself, not of its compressed form.
  const small = type && !request.headers.range && /\bgzip\b/.test(String(request.headers['accept-encoding']))
  for (const root of folders) {
    if (small && (await attempt(request, response, root, file, type))) return true
    if (await attempt(request, response, root, file)) return true
  }
  return false
}

/** With a type: sends the compressed form, as that type. */
function attempt(
  request: IncomingMessage,
  response: ServerResponse,
  root: string,
  file: string,
  type?: string,
): Promise<boolean> {
  const lasting = LASTING.test(file)
  const options = { root, index: false, immutable: lasting, maxAge: lasting ? '1y' : 0 }
  return new Promise(resolve => {
    const sending = send(request, type ? `${file}.gz` : file, options)
    sending.on('headers', () => {
      response.setHeader('Vary', 'Accept-Encoding')
      if (OPENING.test(file)) response.setHeader('Cache-Control', AT_ONCE_FOR_A_YEAR)
      if (type) response.setHeader('Content-Encoding', 'gzip').setHeader('Content-Type', type)
      resolve(true)
    })
    sending.on('directory', () => resolve(false))
    sending.on('error', (error: { status: number }) => {
      if ([400, 403, 404].includes(error.status)) resolve(false)
      else if (response.headersSent) response.destroy()
      else response.writeHead(error.status, { 'Content-Length': 0 }).end()
    })
    sending.pipe(response)
  })
}
