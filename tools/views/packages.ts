import { fork } from 'node:child_process'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { mkdir, rm, writeFile } from 'node:fs/promises'
import { availableParallelism } from 'node:os'
import { writeBinders } from './binders'
import { hash } from './ids'
import { inputsOf } from './inputs'
import { buildPackage, CLASSES, COMMON, type Task } from './package'
import { registeredPackages } from './register'
import { wordState } from './texts'

const SOURCES = 'content/ui'
const RECORDS = '.cache/views'
/** Packages from which on another process is worth its start. */
const SHARE = 6

/** What a package was built from and what came of it; it stands until one of its inputs changes. */
export interface BuildRecord {
  out: string
  inputs: Record<string, string>
  words: Record<string, string>
  borrowed: string[]
  uses: string[]
  id: string
  atlas: string[]
  /** Item ids of its pictures. */
  pictures: string[]
  /** By source: what others depend on. */
  faces: Record<string, string>
}

const recordFile = (name: string): string => `${RECORDS}/${name}.json`

export const recordOf = (name: string): BuildRecord | undefined =>
  existsSync(recordFile(name)) ? JSON.parse(readFileSync(recordFile(name), 'utf8')) : undefined

/** The packages that have sources, the common one first. */
export function packagesWithSources(): string[] {
  const registered = new Set(registeredPackages())
  return readdirSync(SOURCES)
    .filter(name => registered.has(name))
    .sort((a, b) => Number(b === COMMON) - Number(a === COMMON) || a.localeCompare(b))
}

const viewFiles = (name: string): string[] =>
  readdirSync(`${SOURCES}/${name}`)
    .filter(file => file.endsWith('.tsx'))
    .map(file => `${SOURCES}/${name}/${file}`)

/** The compiler itself and the register count as inputs too. A common component that only looks otherwise does not. */
const inputsFor = (name: string): Record<string, string> =>
  inputsOf(
    [...viewFiles(name), 'tools/views/package.ts', `${SOURCES}/register/${name}.json`],
    name === COMMON ? {} : recordOf(COMMON)?.faces,
  )

function isFresh(
  name: string,
  out: string,
  record: BuildRecord | undefined,
  common: ReadonlySet<string>,
): boolean {
  if (!record || record.out !== out) return false
  const files = [
    `${out}/gui/${name}.fui`,
    `${CLASSES}/${name}.ts`,
    ...record.atlas.map(page => `${out}/gui/${page}`),
  ]
  const inputs = inputsFor(name)
  return (
    files.every(file => existsSync(file)) &&
    Object.keys(inputs).length === Object.keys(record.inputs).length &&
    Object.entries(inputs).every(([file, state]) => record.inputs[file] === state) &&
    Object.entries(record.words).every(([key, state]) => hash(wordState(key), 8) === state) &&
    record.borrowed.every(id => common.has(id))
  )
}

export function taskFor(name: string, out: string, common: string[]): Task {
  const own = viewFiles(name)
  const registered = new Set(registeredPackages())
  const used = Object.keys(inputsOf(own)).filter(file => {
    const [, , packageName, view] = file.split('/')
    return (
      file.startsWith(SOURCES) && view?.endsWith('.tsx') && registered.has(packageName) && !own.includes(file)
    )
  })
  return { name, own, used, out, common: name === COMMON ? [] : common }
}

/** Builds one package and keeps its record. */
async function build(task: Task): Promise<Outcome> {
  const { findings, file, samples, words, borrowed, uses, faces } = await buildPackage(task)
  const { errors, warnings } = findings
  const outcome = { built: [task.name], errors, warnings }
  if (errors.length) return outcome
  const record: BuildRecord = {
    out: task.out,
    inputs: inputsFor(task.name),
    words: Object.fromEntries(words.map(key => [key, hash(wordState(key), 8)])),
    borrowed,
    uses,
    id: file.id,
    atlas: file.atlas,
    pictures: Object.keys(file.pictures),
    faces,
  }
  for (const page of recordOf(task.name)?.atlas ?? [])
    if (!file.atlas.includes(page)) await rm(`${task.out}/gui/${page}`, { force: true })
  await mkdir(RECORDS, { recursive: true })
  await writeFile(samplesFile(task.name), JSON.stringify(samples))
  await writeFile(recordFile(task.name), JSON.stringify(record))
  return outcome
}

export const samplesFile = (name: string): string => `${RECORDS}/${name}.samples.json`

export interface Outcome {
  built: string[]
  errors: string[]
  warnings: string[]
}

/** Builds packages in this process: while one's pictures are packed, the next one is laid out. */
export async function buildHere(out: string, names: readonly string[]): Promise<Outcome> {
  const common = recordOf(COMMON)?.pictures ?? []
  return together(await Promise.all(names.map(name => build(taskFor(name, out, common)))))
}

const together = (outcomes: readonly Outcome[]): Outcome => ({
  built: outcomes.flatMap(one => one.built),
  errors: outcomes.flatMap(one => one.errors),
  warnings: outcomes.flatMap(one => one.warnings),
})

/** Builds many packages in several processes, each with its share. */
async function buildShares(out: string, names: readonly string[]): Promise<Outcome> {
  const count = Math.min(availableParallelism(), Math.ceil(names.length / SHARE))
  if (count < 2) return buildHere(out, names)
  const shares = Array.from({ length: count }, (_, i) => names.filter((_, at) => at % count === i))
  return together(await Promise.all(shares.map(share => buildElsewhere(out, share))))
}

function buildElsewhere(out: string, names: readonly string[]): Promise<Outcome> {
  return new Promise((done, fail) => {
    const helper = fork('tools/run.mjs', ['tools/views/share.ts', out, ...names])
    helper.on('message', outcome => done(outcome as Outcome))
    helper.on('error', fail)
    helper.on('exit', code => fail(new Error(`Building ${names.join(', ')} ended with ${code}`)))
  })
}

/**
 * Builds the packages whose sources changed into the content server's folder `out`, and the classes of their
 * views. Without names, all of them.
 */
export async function buildViews(out: string, names: readonly string[] = []): Promise<Outcome> {
  const present = packagesWithSources()
  const unknown = names.filter(name => !present.includes(name))
  const changed = (some: readonly string[]): string[] => {
    const common = new Set(recordOf(COMMON)?.pictures)
    return some.filter(name => !isFresh(name, out, recordOf(name), common))
  }
  // The others share its pictures, so it comes first.
  const first = await buildHere(out, changed([COMMON]))
  const others = present.filter(name => name !== COMMON && (!names.length || names.includes(name)))
  const outcome = together([first, await buildShares(out, changed(others))])
  const records = present.flatMap(name => {
    const record = recordOf(name)
    return record ? [{ name, ...record }] : []
  })
  await writeBinders(records)
  outcome.errors.push(...unknown.map(name => `${SOURCES}/${name}: no package with sources`))
  return outcome
}
