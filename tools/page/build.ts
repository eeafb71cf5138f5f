import { spawn } from 'node:child_process'
import { existsSync } from 'node:fs'
import { mkdir, mkdtemp, readdir, rename, rm, stat } from 'node:fs/promises'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { CACHE, stateOf } from '../building/cache'
import { compress } from '../building/compress'

const PAGES = join(CACHE, 'page')
/** Pages of earlier sources are deleted after a day. Until then a server that was started with one can serve it. */
const KEPT_MS = 86_400_000

/**
 * Builds the page unless it stands already. Gives its folder, which belongs to this state of the sources. Building takes
 * half a gigabyte, so a process of its own does it, which ends.
 */
export async function buildPage(): Promise<string> {
  const state = await stateOf([
    'src',
    'public',
    'index.html',
    'vite.config.ts',
    'tsconfig.json',
    'package-lock.json',
    'tools/building/compress.ts',
  ])
  const folder = join(PAGES, state)
  if (existsSync(folder)) return folder
  const builder = spawn(process.execPath, ['tools/run.mjs', 'tools/page/build.ts', folder], {
    stdio: 'inherit',
  })
  const code = await new Promise((done, fail) => builder.on('error', fail).on('close', done))
  if (code !== 0) throw new Error('The page cannot be built.')
  return folder
}

async function buildInto(folder: string): Promise<void> {
  const [{ build }, { updatePage }] = await Promise.all([import('vite'), import('./updatePage')])
  await mkdir(PAGES, { recursive: true })
  // Of its own: sources that change during a tour make both languages build at once.
  const draft = await mkdtemp(`${folder}.`)
  await build({ logLevel: 'warn', plugins: [updatePage], build: { outDir: draft, emptyOutDir: true } })
  await compress(draft)
  // Another process may have been faster with the same page.
  await rename(draft, folder).catch(() => rm(draft, { recursive: true }))
  await removeOld()
}

async function removeOld(): Promise<void> {
  for (const name of await readdir(PAGES)) {
    const folder = join(PAGES, name)
    const age = Date.now() - (await stat(folder)).mtimeMs
    if (age > KEPT_MS) await rm(folder, { recursive: true, force: true })
  }
}

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href)
  await buildInto(process.argv[2])
