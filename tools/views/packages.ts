import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { mkdir, writeFile } from 'node:fs/promises'
import { writeBinders } from './binders'
import { hash } from './ids'
import { inputsOf } from './inputs'
import { buildPackage, CLASSES, COMMON, type Task } from './package'
import { registeredPackages } from './register'
import { wordState } from './texts'

const SOURCES = 'content/ui'
const RECORDS = '.cache/views'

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
  warnings: string[]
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

/** The compiler itself and the register count as inputs too. */
const inputsFor = (name: string): Record<string, string> =>
  inputsOf([...viewFiles(name), 'tools/views/package.ts', `${SOURCES}/register/${name}.json`])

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

function taskFor(name: string, out: string, common: string[]): Task {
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

/** Builds one package and keeps its record. Tells what is wrong. */
async function build(task: Task): Promise<string[]> {
  const { findings, file, samples, words, borrowed, uses } = await buildPackage(task)
  if (findings.errors.length) return findings.errors
  const record: BuildRecord = {
    out: task.out,
    inputs: inputsFor(task.name),
    words: Object.fromEntries(words.map(key => [key, hash(wordState(key), 8)])),
    borrowed,
    uses,
    id: file.id,
    atlas: file.atlas,
    pictures: Object.keys(file.pictures),
    warnings: findings.warnings,
  }
  await mkdir(RECORDS, { recursive: true })
  await writeFile(samplesFile(task.name), JSON.stringify(samples))
  await writeFile(recordFile(task.name), JSON.stringify(record))
  return []
}

export const samplesFile = (name: string): string => `${RECORDS}/${name}.samples.json`

export interface Outcome {
  built: string[]
  errors: string[]
  warnings: string[]
}

/**
 * Builds the packages whose sources changed into the content server's folder `out`, and the classes of their
 * views. Without names, all of them.
 */
export async function buildViews(out: string, names: readonly string[] = []): Promise<Outcome> {
  const outcome: Outcome = { built: [], errors: [], warnings: [] }
  const present = packagesWithSources()
  for (const name of names)
    if (!present.includes(name)) outcome.errors.push(`${SOURCES}/${name}: no package with sources`)
  for (const name of present) {
    if (names.length && name !== COMMON && !names.includes(name)) continue
    const common = recordOf(COMMON)?.pictures ?? []
    if (isFresh(name, out, recordOf(name), new Set(common))) continue
    outcome.built.push(name)
    outcome.errors.push(...(await build(taskFor(name, out, common))))
    outcome.warnings.push(...(recordOf(name)?.warnings ?? []))
  }
  const records = present.flatMap(name => {
    const record = recordOf(name)
    return record ? [{ name, ...record }] : []
  })
  await writeBinders(records)
  return outcome
}
