import { join } from 'node:path'
import { build } from 'vite'
import { portOf } from '../server/portOf'
import { CACHE } from './cache'
import { buildContent, CONTENT } from './content'
import { buildPage } from './page'

/** Builds what changed, and tells `start.mjs` by which script it shall serve which folders. */
async function prepare() {
  // Before anybody waits for the rest.
  portOf(process.env.PORT || '8080')
  await buildContent()
  const outDir = join(CACHE, 'server')
  // One script needs half the memory that its sources need, and starts at once.
  const server = { ssr: 'tools/serve.ts', outDir, minify: false }
  const [page] = await Promise.all([
    buildPage(),
    build({ logLevel: 'error', publicDir: false, build: server }),
  ])
  return { script: join(outDir, 'serve.js'), folders: [page, CONTENT] }
}

await prepare().then(
  built => process.send!(built, () => process.exit()),
  error => {
    console.error(`The game could not be built: ${error.message}`)
    process.exit(1)
  },
)
