import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { COMMON } from '../views/ids'
import { buildPackage } from '../views/package'
import { buildViews, taskFor } from '../views/packages'

async function timed(run: () => Promise<unknown>): Promise<number> {
  const started = performance.now()
  await run()
  return performance.now() - started
}

/** What a change of a view costs until it can be seen: at least a look at all packages, at most the largest one anew. */
export async function bench() {
  const folder = await mkdtemp(join(tmpdir(), 'views-'))
  const largest = await timed(() => buildPackage(taskFor(COMMON, folder, [])))
  await rm(folder, { recursive: true })
  const unchanged = await timed(buildViews)
  return [
    { name: 'views: the largest package built anew', value: largest, unit: 'ms' },
    { name: 'views: all packages looked at, none changed', value: unchanged, unit: 'ms' },
  ]
}
