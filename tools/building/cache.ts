import { spawnSync } from 'node:child_process'
import { createHash, randomUUID } from 'node:crypto'
import { mkdir, readdir, rename, stat, utimes, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'

/** Where everything that is built and not committed lies. Can be deleted at any time. */
export const CACHE = '.cache'

/** All that helpers do, made of its sources when there is much to do. */
export const HELPER_SCRIPT = join(CACHE, 'helper.js')
/** Its source map. */
export const HELPER_MAP = `${HELPER_SCRIPT}.map`

const repository = spawnSync('git', ['rev-parse', '--git-common-dir'], { encoding: 'utf8' }).stdout?.trim()

/** What has been built, by what it was built from. All work trees of a repository share it. Can be deleted too. */
export const SHARED = join(repository || CACHE, 'built')

/** A short text that changes with any part of the value. */
export const digest = (value: unknown): string =>
  createHash('sha256')
    .update(typeof value === 'string' ? value : JSON.stringify(value))
    .digest('hex')
    .slice(0, 24)

/** Whoever reads meanwhile gets the old file or the new one, never half of it. */
export async function writeWhole(file: string, data: string | Uint8Array): Promise<void> {
  const draft = `${file}.${randomUUID()}.draft`
  await mkdir(dirname(file), { recursive: true })
  await writeFile(draft, data)
  await rename(draft, file)
}

/** What nobody uses any more is forgotten by its age: see `forgetOld`. */
export const markUsed = (path: string): Promise<void> => utimes(path, new Date(), new Date())

/** Changes whenever one of the files, or a file in one of the folders, does. */
export async function stateOf(paths: readonly string[]): Promise<string> {
  const hash = createHash('sha256')
  for (const files of await Promise.all(paths.map(filesIn))) {
    const stats = await Promise.all(files.map(file => stat(file)))
    files.forEach((file, i) => void hash.update(`${file} ${stats[i].size} ${stats[i].mtimeMs}\n`))
  }
  return hash.digest('hex').slice(0, 16)
}

/** All files of a folder and of those within, sorted; of a file, itself; nothing, if it does not exist. */
export async function filesIn(path: string): Promise<string[]> {
  const found = await stat(path).catch(() => undefined)
  if (!found?.isDirectory()) return found ? [path] : []
  const entries = await readdir(path, { recursive: true, withFileTypes: true })
  return entries
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name))
    .sort()
}
