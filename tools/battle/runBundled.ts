import { type StdioOptions, spawnSync } from 'node:child_process'
import { mkdir, mkdtemp, rm } from 'node:fs/promises'
import { basename, join } from 'node:path'
import { build } from 'vite'
import { CACHE } from '../building/cache'

/**
 * Runs a script as one bundle, as the page does, in a process that may collect garbage at will. From its sources the
 * simulation is several times slower, because every use of an import costs a call.
 */
export async function runBundled(script: string, args: readonly string[], stdio: StdioOptions) {
  await mkdir(CACHE, { recursive: true })
  const outDir = await mkdtemp(join(CACHE, 'battle-'))
  try {
    await build({ logLevel: 'error', publicDir: false, build: { ssr: script, outDir, minify: false } })
    const bundle = join(outDir, `${basename(script, '.ts')}.js`)
    return spawnSync(process.execPath, ['--expose-gc', bundle, ...args], { stdio, encoding: 'utf8' })
  } finally {
    await rm(outDir, { recursive: true })
  }
}
