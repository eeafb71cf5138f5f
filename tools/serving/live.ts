import { spawn } from 'node:child_process'
import { basename, relative } from 'node:path'
import { build, createServer, type InlineConfig, type Plugin } from 'vite'
import { GameProcess } from './GameProcess'
import { SERVER } from './serverScript'

const withHosts: Plugin = {
  name: 'with-hosts',
  transformIndexHtml: {
    // So that it is bundled with the page.
    order: 'pre',
    handler: () => [
      { tag: 'script', attrs: { type: 'module', src: '/tools/hosts/onPage.ts' }, injectTo: 'head' },
    ],
  },
}

/** What the content is built from, and what the game server and the page have in common. */
const FOLLOWED = /^(content\/(?!gathered)|server\/|src\/(staticdata|modules\/protocol)\/)|\/scenes\.ts$/

/** Of all that stands beside the sources, these are never sent: whoever has the accounts' file can be anybody. */
export const closedTo = (dataFile: string): InlineConfig => ({
  server: {
    fs: {
      deny: [
        ...['.env', '.env.*', '.npmrc', '*.{crt,pem,key,p12,pfx,cer,der}', '**/.git/**', '**/.data/**'],
        // Its drafts and its lock begin with its name. Brackets and stars in it are no pattern.
        `${basename(dataFile).replace(/[^\p{L}\p{N}._-]/gu, '?')}*`,
      ],
    },
  },
})

/** Serves the page from its sources. A change of page, content or server reloads it, and errors show on it. */
export async function live(port: number, host: string | undefined, dataFile: string): Promise<string> {
  await build(SERVER)
  const game = new GameProcess()
  await game.start()
  const withGame: Plugin = {
    name: 'with-game',
    configureServer: ({ middlewares }) => void middlewares.use(game.answer),
  }
  const vite = await createServer({
    // A few dozen requests in place of a thousand.
    experimental: { bundledDev: true },
    plugins: [withHosts, withGame],
    server: {
      port,
      host,
      strictPort: true,
      proxy: { '^/(logic|fight)\\b': { target: `http://127.0.0.1:${game.port}`, ws: true } },
      ...closedTo(dataFile).server,
    },
  })
  let building = false
  let again = false

  const rebuild = async (): Promise<void> => {
    again = building
    if (building) return
    building = true
    const fault = await rebuilt(game).then(() => '', String)
    building = false
    if (again) void rebuild()
    else if (fault) vite.ws.send({ type: 'error', err: { message: fault, stack: '' } })
    else vite.ws.send({ type: 'full-reload' })
  }
  vite.watcher.add(['content', 'server'])
  vite.watcher.on('all', (_event, file) => {
    if (FOLLOWED.test(relative('.', file))) void rebuild()
  })
  await vite.listen()
  return vite.resolvedUrls!.local[0]
}

async function rebuilt(game: GameProcess): Promise<void> {
  await Promise.all([buildContentApart(), build(SERVER)])
  await game.start()
}

/** A process of its own, because this one keeps the sources that it has once loaded. */
function buildContentApart(): Promise<void> {
  const builder = spawn(process.execPath, ['tools/run.mjs', 'tools/content.ts'])
  let output = ''
  builder.stderr.on('data', text => (output += text))
  return new Promise((done, fail) => builder.on('close', code => (code ? fail(output) : done())))
}
