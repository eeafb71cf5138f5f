import { spawn } from 'node:child_process'
import { join } from 'node:path'
import { endProgress, say } from '../building/progress'

// What `npm run check` and `npm test` are made of: each part is a line, with its details if something is wrong.

export interface Result {
  /** What is wrong; nothing: all is well. */
  details?: string
  passed?: number
  failed?: number
}

const total = { passed: 0, failed: 0 }

export async function part(name: string, run: () => Promise<Result>): Promise<void> {
  const started = Date.now()
  const result = await run().catch((error): Result => ({ details: String(error?.stack ?? error) }))
  const { details, passed, failed } = result
  total.passed += passed ?? 0
  // A failed check counts as one failure, so that the last line never says less than the parts.
  total.failed += failed || (details ? 1 : 0)
  const counts = passed === undefined ? '' : `, ${passed} passed, ${failed} failed`
  say(`${details ? 'FAILED' : 'ok    '} ${name} (${((Date.now() - started) / 1000).toFixed(1)} s${counts})`)
  if (details) say(details)
}

export const list = async (...checks: Promise<string[]>[]): Promise<Result> => ({
  details: (await Promise.all(checks)).flat().join('\n'),
})

/** A command is content when it ends with 0. Somebody may hear what it says meanwhile. */
export function command(program: string, args: string[], hear = (_text: string) => {}): Promise<Result> {
  return new Promise(resolve => {
    // With few arenas, memory that is freed in one thread serves the others.
    const env = { MALLOC_ARENA_MAX: '2', ...process.env }
    const child = spawn(join('node_modules/.bin', program), args, { stdio: 'pipe', env })
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
    child.stdout.on('data', text => hear(String(text)))
    child.on('error', error => resolve({ details: error.message }))
    child.on('close', code => resolve(code === 0 ? {} : { details: output || `ended with ${code}` }))
  })
}

export function endWithCounts(): never {
  endProgress()
  if (total.passed) console.log(`${total.passed} passed, ${total.failed} failed`)
  process.exit(total.failed ? 1 : 0)
}
