import { build, type Rolldown } from 'vite'
import type { HostName } from './simulateHost'

/** A simulated host as one script, to run before those of a built page. */
export async function hostScript(name: HostName): Promise<string> {
  const lib = { entry: 'tools/hosts/onPage.ts', formats: ['iife' as const], name: 'hosts' }
  const resolve = { tsconfigPaths: true }
  const built = await build({ configFile: false, logLevel: 'warn', resolve, build: { lib, write: false } })
  const [{ code }] = (built as Rolldown.RolldownOutput[])[0].output
  return `history.replaceState(null, '', '?host=${name}');${code}`
}
