import { join } from 'node:path'
import { type RunningServer, startServer } from '../../server/server'

/**
 * The server of a scenario. Its new roles begin at home, with the usual goods; who wants the tutorial sets
 * `server.game.hasTutorial` before the role is made.
 */
export async function testServer(
  home: string,
  folders?: readonly string[],
  port = 0,
): Promise<RunningServer> {
  const server = await startServer({ port, dataFile: join(home, 'accounts.json'), folders })
  server.game.hasTutorial = false
  return server
}
