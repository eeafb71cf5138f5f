import { join } from 'node:path'
import type { InlineConfig } from 'vite'
import { CACHE } from '../building/cache'

const outDir = join(CACHE, 'server')

/** The game server as one script: it needs half the memory that its sources need, and starts at once. */
export const SERVER: InlineConfig = {
  logLevel: 'error',
  publicDir: false,
  build: { ssr: 'tools/serving/serve.ts', outDir, minify: false, sourcemap: true },
}
export const SERVER_SCRIPT = join(outDir, 'serve.js')
