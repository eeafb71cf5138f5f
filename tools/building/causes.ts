import { existsSync, readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { join } from 'node:path'
import { CACHE, HELPER_MAP } from './cache'

/**
 * One error of many jobs that failed. A mistake in a shared piece fails all its users with the same message: that is told once,
 * with a stack if one of them has it, and the others are counted.
 */
export function whyFailed(errors: readonly string[]): Error {
  const alike = new Map<string, string[]>()
  for (const error of errors) alike.set(messageOf(error), [...(alike.get(messageOf(error)) ?? []), error])
  const causes = [...alike.values()].map(same => {
    const fullest = same.find(error => error.includes('\n')) ?? same[0]
    return same.length > 1 ? `${fullest}\n    and ${same.length - 1} more alike` : fullest
  })
  const failure = new Error(inSources(causes.join('\n')))
  // The stack of this function would tell nothing.
  failure.stack = failure.message
  return failure
}

/** Without the name of the job or view before it. If that names a line of the view, the error is the view's own, and stays whole. */
const messageOf = (error: string): string =>
  /^(?:[^:]+|\S+ \(\S+\)): (?:\w*Error: )?(.+)/.exec(error)?.[1] ?? error

/** Helpers may run as one script: its lines are replaced by those of the sources. */
function inSources(text: string): string {
  if (!existsSync(HELPER_MAP)) return text
  const map = new SourceMap(JSON.parse(readFileSync(HELPER_MAP, 'utf8')))
  return text.replace(/[^\s(]+helper\.js:(\d+):(\d+)/g, (place, line, column) => {
    const found = map.findEntry(line - 1, column - 1)
    return 'originalSource' in found
      ? `${join(CACHE, found.originalSource)}:${found.originalLine + 1}`
      : place
  })
}
