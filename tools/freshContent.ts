import { spawnSync } from 'node:child_process'

/** Runs before any test, so that none plays stale content. A process of its own, as every other build has. */
export function setup(): void {
  const build = spawnSync(process.execPath, ['tools/run.mjs', 'tools/content.ts'], { encoding: 'utf8' })
  if (build.status !== 0) throw new Error(`The content cannot be built:\n${build.stderr}`)
}
