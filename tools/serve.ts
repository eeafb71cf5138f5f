import { portOf } from '../server/portOf'
import { type ServerOptions, startServer } from '../server/server'

/** Serves the game until it is ended, as the environment wants it. */
export async function serve(folders: string[], otherwise?: ServerOptions['otherwise']): Promise<void> {
  const { PORT, HOST, DATA } = process.env
  const options = { host: HOST, dataFile: DATA || '.data/accounts.json', folders, otherwise }
  const start = async () => startServer({ port: portOf(PORT || '8080'), ...options })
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
}
