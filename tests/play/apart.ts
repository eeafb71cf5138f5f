import { EventEmitter } from 'node:events'
import { ModuleRunner } from 'vite/module-runner'
import { type Load, mapIn, oneScript, readScript } from '../../tools/testing/oneScript'

// Each copy hears of every connection in this process.
EventEmitter.defaultMaxListeners = 0

const folder = await oneScript()
const { copy } = readScript(folder)

// Only for this option: errors name the lines of the sources.
new ModuleRunner({
  transport: { invoke: async () => ({ error: 'no module' }) },
  hmr: false,
  sourcemapInterceptor: { retrieveSourceMap: mapIn(folder) },
})

/** Another copy of all modules, with singletons of its own: what a second client in this process is made of. */
export const modulesApart = (): Load => copy({})

let own: Load | undefined

/** What the imports of scenarios give: see `vitest.config.ts`. */
export const ownModule: Load = path => {
  own ??= copy(globalThis)
  return own(path)
}
