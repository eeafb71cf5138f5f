import { startServer } from '../server/server'
import { buildContent, CONTENT } from './content'
import { live } from './live'
import { buildPage } from './page'

/** Builds what changed, then serves the game. With `--live` the page follows every change of its sources. */
const port = Number(process.env.PORT || 8080)
const isLive = process.argv.includes('--live')

await buildContent()
const server = await startServer({
  port,
  dataFile: '.data/accounts.json',
  folders: isLive ? [CONTENT] : [await buildPage(), CONTENT],
  otherwise: isLive ? live : undefined,
}).catch((error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`
      : `The server could not start: ${error.message}`,
  )
  process.exit(1)
})
console.log(`The game runs at ${server.address} (Ctrl-C ends it)`)

for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.once(signal, async () => {
    await server.stop()
    process.exit(0)
  })
