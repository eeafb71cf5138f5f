import { createHash } from 'node:crypto'
import { mkdir, readdir, readFile, stat, writeFile } from 'node:fs/promises'
import { join } from 'node:path'

/** Where everything that is built and not committed lies. Can be deleted at any time. */
export const CACHE = '.cache'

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

/** Builds if anything that the build reads has changed since it last succeeded. Tells whether it did. */
export async function whenChanged(
  name: string,
  reads: readonly string[],
  build: () => Promise<unknown>,
): Promise<boolean> {
  const stamp = join(CACHE, 'stamps', name)
  const state = await stateOf(reads)
  if ((await readFile(stamp, 'utf8').catch(() => '')) === state) return false
  await build()
  await mkdir(join(CACHE, 'stamps'), { recursive: true })
  await writeFile(stamp, state)
  return true
}
