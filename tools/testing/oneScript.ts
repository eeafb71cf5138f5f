import { spawn } from 'node:child_process'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { mkdir, mkdtemp, readdir, rename, rm } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { join, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { Script } from 'node:vm'
import type { Plugin } from 'vite'
import type { TestProject } from 'vitest/node'
import { CACHE, markUsed, stateOf } from '../building/cache'

// Client and server as one script. A test has it in a quarter of the time that their thousands of modules take, and a
// second client in the same process is the same script once more.

const FOLDER = join(CACHE, 'oneScript')
const SOURCES = [
  'src',
  'server',
  'content',
  'tests/play',
  'tools',
  'vite.config.ts',
  'tsconfig.json',
  'package-lock.json',
]
/** One that no test has used for so long is forgotten. */
const KEPT_MS = 900_000

/** Gives a module by its path from the project's root: `load<typeof import('@/game')>('/src/game.ts')`. */
export type Load = <Module>(path: string) => Promise<Module>

/** Builds it unless it stands already. Gives its folder, also to the processes that this one starts. */
export async function oneScript(): Promise<string> {
  process.env.ONE_SCRIPT ??= resolve(FOLDER, await stateOf(SOURCES))
  const folder = process.env.ONE_SCRIPT
  if (existsSync(folder)) {
    await markUsed(folder)
    return folder
  }
  // As for the page, a process of its own does it, which ends.
  const builder = spawn(process.execPath, ['tools/run.mjs', 'tools/testing/oneScript.ts', folder], {
    stdio: 'inherit',
  })
  const code = await new Promise((done, fail) => builder.on('error', fail).on('close', done))
  if (code !== 0) throw new Error('Client and server cannot be put into one script.')
  return folder
}

/** Runs before any test, when the content is built. */
export async function setup(project: TestProject): Promise<void> {
  if (!project.vitest.projects.some(({ name }) => name === 'scenarios')) return
  const build = async () => {
    delete process.env.ONE_SCRIPT
    await oneScript()
  }
  // If a source is half written just now, the tests say so, and the next change builds again.
  project.onTestsRerun(() => build().catch(() => {}))
  await build()
}

/** Errors know the script by this name, wherever its folder stands. */
const SCRIPT = 'all.cjs'
/** What the engine has made of it. */
const COMPILED = 'compiled'

/** Tells the lines of the sources by those of the script. */
export const mapIn = (folder: string) => (name: string) => {
  const url = join(folder, `${SCRIPT}.map`)
  return name === SCRIPT ? { url, map: readFileSync(url, 'utf8') } : null
}

/** Each call of what this gives makes another copy of all modules, which takes the given object for its page. */
export function readScript(folder: string) {
  const [file, compiled] = [SCRIPT, COMPILED].map(name => join(folder, name))
  const text = `(function (require, exports, __filename, ownPage) {${readFileSync(file, 'utf8')}\n})`
  const cachedData = existsSync(compiled) ? readFileSync(compiled) : undefined
  const script = new Script(text, { filename: SCRIPT, cachedData })
  const run = script.runInThisContext()
  const copy = (ownPage: object): Load => {
    const made = {} as { modules: Record<string, () => Promise<never>> }
    run(createRequire(import.meta.url), made, import.meta.filename, ownPage)
    return path => made.modules[path]()
  }
  return { script, copy }
}

const ALL = '\0all'

const all: Plugin = {
  name: 'all',
  resolveId: id => (id === 'all' ? ALL : undefined),
  load: id =>
    id === ALL
      ? `export const modules = import.meta.glob([
          '/{src,server,content}/**/*.ts', '!**/*.{test,d}.ts',
          '/tests/play/{startGame,targets}.ts', '/tools/battle/online/BareClient.ts',
        ])`
      : undefined,
  transform: (code, id) =>
    id.includes('/src/') && code.includes('globalThis')
      ? { code: code.replaceAll('globalThis', 'ownPage'), map: null }
      : undefined,
}

async function buildInto(folder: string): Promise<void> {
  const [{ build }, { viewsAhead }, { ageOf }] = await Promise.all([
    import('vite'),
    import('../../vite.config'),
    import('../building/jobs'),
  ])
  await mkdir(FOLDER, { recursive: true })
  // Another command may do the same just now.
  for (const name of await readdir(FOLDER))
    if ((await ageOf(join(FOLDER, name))) > KEPT_MS)
      await rm(join(FOLDER, name), { recursive: true, force: true })
  const draft = await mkdtemp(`${folder}.`)
  const output = { format: 'cjs', codeSplitting: false, entryFileNames: SCRIPT } as const
  await build({
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    plugins: [viewsAhead, all],
    resolve: { tsconfigPaths: true },
    define: { 'import.meta.env.DEV': 'true' },
    build: {
      ssr: true,
      outDir: draft,
      minify: false,
      sourcemap: true,
      rolldownOptions: { input: 'all', output },
    },
  })
  const { script, copy } = readScript(draft)
  const load = copy({})
  for (const path of ['/tests/play/startGame.ts', '/src/game.ts', '/src/modules/battle/battleScript.ts'])
    await load(path)
  writeFileSync(join(draft, COMPILED), script.createCachedData())
  // Another process may have been faster with the same sources.
  await rename(draft, folder).catch(() => rm(draft, { recursive: true }))
  process.exit()
}

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href)
  await buildInto(process.argv[2])
