import { format } from 'node:util'
import { afterAll, afterEach } from 'vitest'

/**
 * Runs before every test file. Client, server and pages in a browser all tell of their errors by `console.error`. One that a
 * test doesn't take fails it: much goes on after an error, so that the test itself might never notice.
 */
const errors: string[] = []
console.error = (...values) => void errors.push(format(...values))

/** What was reported since the last look, for tests that want an error. */
export const takeErrors = (): string[] => errors.splice(0)

function expectNone(): void {
  const left = takeErrors()
  if (left.length) throw new Error(`Reported, and not expected by the test:\n${left.join('\n')}`)
}

afterEach(expectNone)
// For what comes after the last test, or of a file that has none.
afterAll(expectNone)
