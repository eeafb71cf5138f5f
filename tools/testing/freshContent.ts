import { spawnSync } from 'node:child_process'
import type { TestProject } from 'vitest/node'

/** Runs before any test, so that none plays stale content; while tests watch, also after each change. */
export function setup(project: TestProject): void {
  // If it fails then, the next change may mend it.
  project.onTestsRerun(() => void build())
  if (!build()) process.exit(1)
}

/** A process of its own, as every other build has. */
function build(): boolean {
  const { status, stderr, error } = spawnSync(process.execPath, ['tools/run.mjs', 'tools/content.ts'], {
    encoding: 'utf8',
    // How far it is.
    stdio: ['ignore', 'inherit', 'pipe'],
  })
  // Of an error that is thrown here, only its place would be told.
  if (status !== 0) console.error(`The content cannot be built:\n${stderr || error}`)
  return status === 0
}
