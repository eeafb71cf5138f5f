import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname } from 'node:path'
import send from 'send'

/**
 * Kinds of files that are worth compressing; the builds put a `.gz` beside each, and beside scripts and large files a `.br`.
 */
export const COMPRESSED: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.fui': 'application/json; charset=utf-8',
  '.atlas': 'application/json; charset=utf-8',
}

/** Compressed forms by their endings, the smallest first. Browsers take Brotli only over HTTPS or from their own machine. */
const FORMS = { br: 'br', gz: 'gzip' } as const
type Form = keyof typeof FORMS

/** Files whose names change with their content. */
const LASTING = /^\/(assets|resource\/dynamic)\//

/** What shows before the game knows any such name: a browser uses what it has, and looks for newer ones meanwhile. */
const OPENING = /^\/(load\/|whyNot\.js$)/
const AT_ONCE_FOR_A_YEAR = 'public, max-age=60, stale-while-revalidate=31536000'

/**
 * Names the scripts of one build. A browser that restores a tab or goes back takes whatever it has kept, however old: after
 * an update those scripts are gone.
 */
const PAGE = /\/index\.html$/

/** Sends the file from the first folder that has it. Tells whether one has. */
export async function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  folders: readonly string[],
): Promise<boolean> {
  const file = path.endsWith('/') ? `${path}index.html` : path
  const forms = COMPRESSED[extname(file)] ? formsFor(request) : []
  for (const root of folders) {
    for (const form of forms) if (await attempt(request, response, root, file, form)) return true
    if (await attempt(request, response, root, file)) return true
  }
  return false
}

function formsFor({ headers }: IncomingMessage): Form[] {
  // A part of a file is a part of the file itself, not of its compressed form.
  if (headers.range) return []
  const taken = String(headers['accept-encoding']).split(/[\s,;]+/)
  return (Object.keys(FORMS) as Form[]).filter(form => taken.includes(FORMS[form]))
}

function attempt(
  request: IncomingMessage,
  response: ServerResponse,
  root: string,
  file: string,
  form?: Form,
): Promise<boolean> {
  const lasting = LASTING.test(file)
  const options = {
    root,
    index: false,
    immutable: lasting,
    maxAge: lasting ? '1y' : 0,
  }
  return new Promise(resolve => {
    const sending = send(request, form ? `${file}.${form}` : file, options)
    sending.on('headers', () => {
      response.setHeader('Vary', 'Accept-Encoding')
      if (OPENING.test(file)) response.setHeader('Cache-Control', AT_ONCE_FOR_A_YEAR)
      if (PAGE.test(file)) response.setHeader('Cache-Control', 'no-store')
      if (form)
        response
          .setHeader('Content-Encoding', FORMS[form])
          .setHeader('Content-Type', COMPRESSED[extname(file)])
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
