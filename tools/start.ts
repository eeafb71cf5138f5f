import { portOf } from '../server/portOf'
import { buildContent, CONTENT } from './content'
import { live } from './live'
import { buildPage } from './page'

/** Builds what changed, then serves the game. With `--live` the page follows every change of its sources. */
const { PORT, HOST, DATA } = process.env
const isLive = process.argv.includes('--live')

async function start() {
  const port = portOf(PORT || '8080')
  await buildContent()
  // Only now, so that its memory isn't needed beside that of the build.
  const [{ startServer }, page] = await Promise.all([import('../server/server'), isLive ? [] : buildPage()])
  return startServer({
    port,
    host: HOST,
    dataFile: DATA || '.data/accounts.json',
    folders: [page, CONTENT].flat(),
    otherwise: isLive ? live : undefined,
  })
}

const server = await start().catch((error: NodeJS.ErrnoException & { port: number }) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${error.port} is taken. Choose another one: PORT=${error.port + 1} npm start`
      : `The server could not start: ${error.message}`,
  )
  process.exit(1)
})
console.log(`The game runs at ${server.address} (Ctrl-C ends it)`)

for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.once(signal, async () => {
    await server.stop().catch(error => {
      console.error(error.message)
      process.exitCode = 1
    })
    process.exit()
  })
