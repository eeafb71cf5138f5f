import { fork } from 'node:child_process'
import { randomUUID } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { CACHE, digest, SHARED, writeWhole } from '../cache'
import { filesLike, inputsOf, keyOf } from '../inputs'
import { isMade, make, take } from '../jobs'
import { COMMON } from './ids'
import type { Task } from './package'
import { RESOURCES, writeResources } from './resources'
import { wordState } from './words'

const SOURCES = 'content/ui'
/** Packages from which on another process is worth its start. */
const SHARE = 12

/** What others need to know of a built package. */
export interface BuildRecord {
  uses: string[]
  id: string
  atlas: string[]
  /** Item ids of its pictures. */
  pictures: string[]
  /** By source: what others depend on. */
  faces: Record<string, string>
  warnings: string[]
}

/** What a package's sources turned out to show: word keys, and item ids of pictures. */
interface Shown {
  words: string[]
  pictures: string[]
}

export interface Made {
  name: string
  key: string
  errors: string[]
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
  digest([sources, words.map(wordState), pictures.filter(id => common?.pictures.includes(id))])

/** A package that some work tree has built from the same sources. */
function alreadyMade(name: string, common?: BuildRecord): Made[] {
  const sources = sourcesKey(name, common)
  const shown = readJson<Shown>(shownFile(sources))
  const key = shown && keyFor(sources, shown, common)
  return key && isMade(key) ? [{ name, key, errors: [] }] : []
}

export function taskFor(name: string, out: string, common: string[]): Task {
  const own = viewFiles(name)
  const used = Object.keys(inputsOf(own)).filter(file => {
    const [, , packageName, view] = file.split('/')
    return file.startsWith(SOURCES) && view?.endsWith('.tsx') && isPackage(packageName) && !own.includes(file)
  })
  return { name, own, used, out, common }
}

/** Builds a package in this process. */
export async function buildHere(name: string): Promise<Made> {
  const { buildPackage } = await import('./package')
  const common = name === COMMON ? undefined : recordOf(COMMON)
  const sources = sourcesKey(name, common)
  const errors: string[] = []
  const key = await make(async root => {
    const built = await buildPackage(taskFor(name, root, common?.pictures ?? []))
    const { findings, file, words, borrowed, uses, faces } = built
    const pictures = Object.keys(file.pictures)
    const record: BuildRecord = {
      uses,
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
    const shown: Shown = { words, pictures: [...pictures, ...borrowed].sort() }
    await writeWhole(shownFile(sources), JSON.stringify(shown))
    return keyFor(sources, shown, common)
  })
  return { name, key, errors }
}

/** Builds many packages in several processes, each with its share. */
async function buildShares(names: readonly string[]): Promise<Made[]> {
  const count = Math.min(availableParallelism(), Math.ceil(names.length / SHARE))
  if (count < 2) return Promise.all(names.map(buildHere))
  const shares = Array.from({ length: count }, (_, i) => names.filter((_, at) => at % count === i))
  return (await Promise.all(shares.map(buildElsewhere))).flat()
}

function buildElsewhere(names: readonly string[]): Promise<Made[]> {
  return new Promise((done, fail) => {
    const helper = fork('tools/run.mjs', ['tools/views/share.ts', ...names])
    helper.on('message', made => done(made as Made[]))
    helper.on('error', fail)
    // Not "exit", which may be heard before the last message.
    helper.on('close', code => fail(new Error(`Building ${names.join(', ')} ended with ${code}`)))
  })
}

/** Brings packages into this work tree; builds those that nobody has built yet. */
async function bring(names: readonly string[], common?: BuildRecord) {
  const known = names.flatMap(name => alreadyMade(name, common))
  const made = [...known, ...(await buildShares(names.filter(name => !known.some(one => one.name === name))))]
  return Promise.all(
    made.map(async ({ name, key, errors }) => ({ errors, files: await take(`views/${name}`, key) })),
  )
}

/** Brings all packages and the classes of their views up to date. Gives their files, and what is wrong. */
export async function buildViews(): Promise<{ files: string[]; errors: string[] }> {
  const names = packagesWithSources()
  // The others share its pictures, so it comes first.
  const all = await bring([COMMON])
  all.push(...(await bring(names.slice(1), recordOf(COMMON))))
  await writeResources(names.map(name => ({ name, ...recordOf(name)! })))
  return { files: [RESOURCES, ...all.flatMap(one => one.files)], errors: all.flatMap(one => one.errors) }
}
