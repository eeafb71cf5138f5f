import { EventEmitter } from 'node:events'
import { createServer, createServerModuleRunner, type Plugin, type ViteDevServer } from 'vite'

// Each copy hears of every connection in this process.
EventEmitter.defaultMaxListeners = 0

const OWN_PAGE = '\0own page'

/** Each copy of the client has a page of its own, and uses the server of whoever loads it. */
const ownPage: Plugin = {
  name: 'own-page',
  enforce: 'pre',
  resolveId: id => (id === 'own page' ? OWN_PAGE : undefined),
  load(id) {
    if (id === OWN_PAGE) return 'export const ownPage = {}'
    return id.endsWith('/server/server.ts') ? 'export const startServer = undefined' : undefined
  },
  transform: (code, id) =>
    id.includes('/src/') && code.includes('globalThis')
      ? `import { ownPage } from 'own page'; ${code.replaceAll('globalThis', 'ownPage')}`
      : undefined,
}

let vite: Promise<ViteDevServer> | undefined

/** Gives a module by its path from the project's root: `load<typeof import('@/game')>('/src/game.ts')`. */
export type Load = <Module>(path: string) => Promise<Module>

/** Another copy of all modules, with singletons of its own: what a second client in this process is made of. */
export async function modulesApart(): Promise<Load> {
  vite ??= createServer({
    plugins: [ownPage],
    logLevel: 'error',
    appType: 'custom',
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, ws: false, watch: null },
  })
  const runner = createServerModuleRunner((await vite).environments.ssr, {
    hmr: false,
    sourcemapInterceptor: false,
  })
  return path => runner.import(path)
}
