import { portOf } from '../../server/portOf'
import { startServer } from '../../server/server'
import { tellAddress } from './tellAddress'

// Serves the folders that it is started with, as the environment wants it, until it is ended.

const { PORT, HOST, DATA } = process.env

const start = async () =>
  startServer({
    port: portOf(PORT || '8080'),
    host: HOST,
    dataFile: DATA || '.data/accounts.json',
    folders: process.argv.slice(2),
  })
const server = await start().catch((error: NodeJS.ErrnoException & { port: number }) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${error.port} is taken. Choose another one: PORT=${error.port + 1} npm start`
      : `The server could not start: ${error.message}`,
  )
  process.exit(1)
})
// Whoever started it as a process of its own tells the player where the game is.
if (process.send) process.send(server.address)
else tellAddress(server.address, HOST)

let isEnding = false
const end = async (): Promise<void> => {
  // One Ctrl-C may come twice, also by way of npm. The second must not cut off what the first has begun to save.
  if (isEnding) return
  isEnding = true
  await server.stop().catch(error => {
    console.error(error.message)
    process.exitCode = 1
  })
  process.exit()
}
// SIGHUP: the terminal is closed.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP', 'disconnect'] as const) process.on(signal, end)
