import { spawnSync } from 'node:child_process'

/** Runs before any test, so that none plays stale content. A process of its own, as every other build has. */
export function setup(): void {
  const build = spawnSync(process.execPath, ['tools/run.mjs', 'tools/content.ts'], {
    encoding: 'utf8',
    // How far it is.
    stdio: ['ignore', 'inherit', 'pipe'],
  })
  if (build.status === 0) return
  // Of an error that is thrown here, only its place would be told.
  console.error(`The content cannot be built:\n${build.stderr || build.error}`)
  process.exit(1)
}
