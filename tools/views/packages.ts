import { randomUUID } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { CACHE, digest, markUsed, SHARED, writeWhole } from '../building/cache'
import { type Made, made } from '../building/crew'
import { filesLike, inputsOf, keyOf } from '../building/inputs'
import { isMade, make, take } from '../building/jobs'
import { COMMON } from './ids'
import type { Task } from './package'
import { RESOURCES, writeResources } from './resources'
import { wordState } from './words'

const SOURCES = 'content/ui'

/** What others need to know of a built package. */
export interface BuildRecord {
  shows: Record<string, string[]>
  screens: string[]
  id: string
  atlas: string[]
  /** The atlas pages of its pictures, by item id. */
  pictures: Record<string, number>
  /** By source: what others depend on. */
  faces: Record<string, string>
  warnings: string[]
}

/** What a package's sources turned out to show: word keys, and item ids of pictures. */
interface Shown {
  words: string[]
  pictures: string[]
}

const readJson = <T>(file: string): T | undefined =>
  existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined

const recordFile = (name: string): string => `${CACHE}/views/${name}.json`
export const samplesFile = (name: string): string => `${CACHE}/views/${name}.samples.json`
export const recordOf = (name: string) => readJson<BuildRecord>(recordFile(name))

/** Every folder is one but the theme, whose pieces are no views by themselves. */
const isPackage = (name: string): boolean => name !== 'theme' && !name.includes('.')

/** The packages that have sources, the common one first. */
export function packagesWithSources(): string[] {
  return readdirSync(SOURCES)
    .filter(name => isPackage(name) && viewFiles(name).length)
    .sort((a, b) => Number(b === COMMON) - Number(a === COMMON) || a.localeCompare(b))
}

const viewFiles = (name: string): string[] => filesLike(`${SOURCES}/${name}/*.tsx`)

/** The compiler counts as a source too. A common component that only looks otherwise does not. */
const sourcesKey = (name: string, common?: BuildRecord): string =>
  keyOf([...viewFiles(name), 'tools/views/package.ts'], common?.faces)

const shownFile = (sources: string): string => join(SHARED, 'pieces', sources)

/** Of all words, and of the common package's pictures, only those count that the package shows. */
const keyFor = (sources: string, { words, pictures }: Shown, common?: BuildRecord): string =>
  digest([sources, words.map(wordState), pictures.filter(id => common && id in common.pictures)])

/** The key of a package that some work tree has built from the same sources. */
async function alreadyMade(name: string, common?: BuildRecord): Promise<string | undefined> {
  const sources = sourcesKey(name, common)
  const shown = readJson<Shown>(shownFile(sources))
  if (!shown) return undefined
  await markUsed(shownFile(sources))
  const key = keyFor(sources, shown, common)
  return isMade(key) ? key : undefined
}

export function taskFor(name: string, out: string, common: string[]): Task {
  const own = viewFiles(name)
  const used = Object.keys(inputsOf(own)).filter(file => {
    const [, , packageName, view] = file.split('/')
    return file.startsWith(SOURCES) && view?.endsWith('.tsx') && isPackage(packageName) && !own.includes(file)
  })
  return { name, own, used, out, common }
}

/** The name by which work on a package is given to others, and back. */
const workOn = (name: string): string => `views/${name}`
export const packageIn = (work: string): string | undefined => /^views\/(.+)/.exec(work)?.[1]

/** Builds a package in this process. */
export async function buildPackageHere(name: string): Promise<Made> {
  const { buildPackage } = await import('./package')
  const common = name === COMMON ? undefined : recordOf(COMMON)
  const sources = sourcesKey(name, common)
  const errors: string[] = []
  const key = await make(async root => {
    const built = await buildPackage(taskFor(name, root, Object.keys(common?.pictures ?? {})))
    const { findings, file, words, borrowed, shows, screens, faces } = built
    const pictures = Object.fromEntries(Object.entries(file.pictures).map(([id, { page }]) => [id, page]))
    const record: BuildRecord = {
      shows,
      screens,
      id: file.id,
      atlas: file.atlas,
      pictures,
      faces,
      warnings: findings.warnings,
    }
    await writeWhole(join(root, recordFile(name)), JSON.stringify(record))
    await writeWhole(join(root, samplesFile(name)), JSON.stringify(built.samples))
    errors.push(...findings.errors)
    // Its sound views are used, but no later build may take it for done.
    if (errors.length) return randomUUID()
    const shown: Shown = { words, pictures: [...Object.keys(pictures), ...borrowed].sort() }
    await writeWhole(shownFile(sources), JSON.stringify(shown))
    return keyFor(sources, shown, common)
  })
  return { key, errors }
}

/** Brings a package into this work tree, built if nobody has done so yet. */
async function bring(name: string, common?: BuildRecord) {
  const known = await alreadyMade(name, common)
  const { key, errors } = known ? { key: known, errors: [] } : await made(workOn(name))
  return { name: workOn(name), key, errors, files: await take(workOn(name), key) }
}

/**
 * Brings all packages and the classes of their views up to date. Gives their files, what is wrong, and the keys of their
 * jobs.
 */
export async function buildViews(eachReady = () => {}) {
  const names = packagesWithSources()
  // The others share its pictures, so it comes first.
  const first = await bring(COMMON)
  const common = recordOf(COMMON)
  const others = names.slice(1).map(name => bring(name, common).finally(eachReady))
  const all = [first, ...(await Promise.all(others))]
  await writeResources(names.map(name => ({ name, ...recordOf(name)! })))
  return {
    files: [RESOURCES, ...all.flatMap(one => one.files)],
    errors: all.flatMap(one => one.errors),
    packages: all.map(({ name, key }) => ({ name, key })),
  }
}
