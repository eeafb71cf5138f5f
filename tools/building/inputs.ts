import { readdirSync, readFileSync, statSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { digest } from './cache'

const IMPORT = /^(?:import|export)\s(?!type\s)(?:[^'"\n;]|\n(?!\s*(?:import|export)\s))*?['"]([^'"]+)['"]/gm
const LATE_IMPORT = /\bimport\(\s*'([^']+)'/g
const GLOB = /import\.meta\.glob\b[^']*?\(\s*('[^']+'|\[[^\]]+\])/g
/** These only find and keep what others make: a change of them need not make everything anew. */
const KEEPERS = /^tools\/building\/(cache|few|inputs|jobs|remembered|sources)\.ts$/

/** Sources don't change during a run, so each question about them is asked once. */
function once<T>(ask: (about: string) => T): (about: string) => T {
  const known = new Map<string, T>()
  return about => {
    if (!known.has(about)) known.set(about, ask(about))
    return known.get(about)!
  }
}

const found = (text: string, pattern: RegExp): string[] => [...text.matchAll(pattern)].map(match => match[1])

const changedAt = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs
const lookedAt = new Map<string, number | undefined>()

/** When the running script was made of the sources, if it was. */
const readAt = Number(process.env.SOURCES_READ_AT ?? Number.POSITIVE_INFINITY)

/** A source that is no longer what its key says, or no longer was when the key was made. */
export const changedMeanwhile = (): string | undefined =>
  [...lookedAt].find(([file, at]) => changedAt(file) !== at || Number(at) > readAt)?.[0]

/** What a file says, as a short text that changes with it, and the files that it imports. */
const look = once(file => {
  lookedAt.set(file, changedAt(file))
  const text = readFileSync(file, 'utf8')
  const code = file.endsWith('.json') ? '' : text
  const named = [...found(code, IMPORT), ...found(code, LATE_IMPORT)].flatMap(path => placeOf(path, file))
  const patterns = found(code, GLOB).flatMap(list =>
    found(list, /'([^']+)'/g).flatMap(one => placeOf(one, file)),
  )
  return { state: digest(text), imports: [...named.flatMap(fileAt), ...patterns.flatMap(filesLike)] }
})

/** Where in the project an import points; nowhere for packages from the registry. */
function placeOf(path: string, from: string): string[] {
  if (path === '#views') return ['tools/views/vocabulary', 'tools/views/jsx-runtime']
  if (path.startsWith('@/')) return [join('src', path.slice(2))]
  return path.startsWith('.') ? [join(dirname(from), path)] : []
}

const fileAt = once(place =>
  ['', '.ts', '.tsx', '.json']
    .map(end => place + end)
    .filter(file => statSync(file, { throwIfNoEntry: false })?.isFile())
    .slice(0, 1),
)

/** The files that fit a pattern with stars. */
export const filesLike = once(pattern => {
  const folder = dirname(`${pattern.split('*')[0]}x`)
  if (!statSync(folder, { throwIfNoEntry: false })) return []
  const parts = pattern.split('**/').map(part => part.replaceAll('.', '\\.').replaceAll('*', '[^/]*'))
  const fits = new RegExp(`^${parts.join('(.*/)?')}$`)
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map(name => join(folder, name))
    .filter(file => fits.test(file))
    .sort()
})

/**
 * The files and all that they import, with their states. `faces` gives a text in place of some files' states: nothing else
 * about such a file matters, nor what it imports.
 */
export function inputsOf(
  files: readonly string[],
  faces: Readonly<Record<string, string>> = {},
): Record<string, string> {
  const inputs: Record<string, string> = {}
  const open = [...files]
  for (let file = open.pop(); file; file = open.pop()) {
    if (inputs[file] || KEEPERS.test(file)) continue
    inputs[file] = faces[file] ?? look(file).state
    if (!faces[file]) open.push(...look(file).imports)
  }
  return inputs
}

/** Which libraries there are. The game's own version, and what only checks and tests, change nothing that is built. */
const librariesIn = once(lock => {
  const packages: Record<string, { integrity?: string; dev?: true }> = JSON.parse(
    readFileSync(lock, 'utf8'),
  ).packages
  return digest(
    Object.entries(packages).flatMap(([name, { integrity, dev }]) => (dev ? [] : [name, integrity])),
  )
})

/** Changes with the files, with all that they import, and with the libraries; the same in every work tree. */
export const keyOf = (files: readonly string[], faces?: Readonly<Record<string, string>>): string =>
  digest([inputsOf(files, faces), librariesIn('package-lock.json')])
