import { existsSync } from 'node:fs'
import { mkdir, mkdtemp, readdir, readFile, rename, rm, stat } from 'node:fs/promises'
import { join, relative } from 'node:path'
import { CACHE, filesIn, markUsed, SHARED, writeWhole } from './cache'
import { compress } from './compress'
import { changedMeanwhile } from './inputs'

// A job writes files into a folder that stands for the project's root. The folder is kept under a key that follows
// from all that the job read, and every work tree with the same key only copies it.

const JOBS = join(SHARED, 'jobs')
const HOUR_MS = 3_600_000

/** Where a job's files for the content server stand, seen from the root. */
export const CONTENT = join(CACHE, 'content')

/** The folder of a job's files, which stands for the project's root. */
export const placeOf = (key: string): string => join(JOBS, key)

export const isMade = (key: string): boolean => existsSync(placeOf(key))

/** Runs a job, which gives its key, and keeps its files. */
export async function make(job: (root: string) => Promise<string>): Promise<string> {
  await mkdir(JOBS, { recursive: true })
  const draft = await mkdtemp(join(JOBS, 'draft-'))
  try {
    const key = await job(draft)
    // It would stand under a wrong key, for all work trees.
    const changed = changedMeanwhile()
    if (changed) throw new Error(`${changed} changed during the build. Build again.`)
    await compress(join(draft, CONTENT))
    // Another process may have been faster with the same job.
    await rename(draft, placeOf(key)).catch(error => isMade(key) || Promise.reject(error))
    return key
  } finally {
    await rm(draft, { recursive: true, force: true })
  }
}

/** Brings a job's files into this work tree, and gives their names. Those that are the same stay untouched. */
export async function take(name: string, key: string): Promise<string[]> {
  const root = placeOf(key)
  await markUsed(root)
  const stamp = join(CACHE, 'taken', `${name}.json`)
  const taken: { key?: string; files: string[] } = JSON.parse(await readFile(stamp, 'utf8').catch(() => '{}'))
  if (taken.key === root && taken.files.every(existsSync)) return taken.files
  await rm(stamp, { force: true })
  const files = (await filesIn(root)).map(file => relative(root, file))
  for (const file of files) {
    const [bytes, old] = await Promise.all([
      readFile(join(root, file)),
      readFile(file).catch(() => undefined),
    ])
    if (!old?.equals(bytes)) await writeWhole(file, bytes)
  }
  await writeWhole(stamp, JSON.stringify({ key: root, files }))
  return files
}

export const ageOf = async (path: string): Promise<number> =>
  Date.now() - ((await stat(path).catch(() => {}))?.mtimeMs ?? 0)

/** Keeps the shared cache from growing for ever. Jobs are large, and quickly made again from their pieces. */
export async function forgetOld(): Promise<void> {
  const stamp = join(SHARED, 'tidied')
  if ((await ageOf(stamp)) < HOUR_MS / 2) return
  await writeWhole(stamp, '')
  for (const [folder, hours] of [
    [JOBS, 1],
    [join(SHARED, 'pieces'), 7 * 24],
  ] as const)
    for (const name of await readdir(folder).catch(() => []))
      if ((await ageOf(join(folder, name))) > hours * HOUR_MS)
        await rm(join(folder, name), { recursive: true, force: true })
}
