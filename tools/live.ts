import { spawn } from 'node:child_process'
import { basename } from 'node:path'
import { createServer, type InlineConfig, type Plugin } from 'vite'
import type { ServerOptions } from '../server/server'

const withHosts: Plugin = {
  name: 'with-hosts',
  transformIndexHtml: () => [
    { tag: 'script', attrs: { type: 'module', src: '/tools/hosts/onPage.ts' }, injectTo: 'head' },
  ],
}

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

/** Serves the page from its sources; a change of page or content reloads it. */
export const live: NonNullable<ServerOptions['otherwise']> = async (http, dataFile) => {
  const vite = await createServer({
    plugins: [withHosts],
    server: { middlewareMode: true, ws: { server: http }, ...closedTo(dataFile).server },
  })
  vite.watcher.add('content')
  let building = false
  let again = false

  // A process of its own, because this one keeps the sources that it has once loaded.
  const rebuild = (): void => {
    again = building
    if (building) return
    building = true
    spawn(process.execPath, ['tools/run.mjs', 'tools/content.ts'], { stdio: 'inherit' }).on('exit', code => {
      building = false
      if (again) rebuild()
      else if (code === 0) vite.ws.send({ type: 'full-reload' })
    })
  }
  vite.watcher.on('all', (_event, file) => {
    if (/(^|\/)content\/|\/scenes\.ts$/.test(file) && !file.includes('.cache')) rebuild()
  })
  return (request, response) => vite.middlewares(request, response)
}
