import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { deflateSync } from 'node:zlib'
import { CACHE, writeWhole } from '../building/cache'
import { packEntries } from './pack'

/** What the first configuration file says besides the names of what was built. */
export const FIRST_ENTRIES = join(CACHE, 'firstEntries.json')

/** Writes the first configuration file, also under the name that a stamped page asks for. Gives the files. */
export async function writeFirst(folder: string, version: string, resMap: object): Promise<string[]> {
  const entries = JSON.parse(await readFile(FIRST_ENTRIES, 'utf8'))
  const bytes = deflateSync(packEntries({ ...entries, 'resMap.xml': resMap }))
  const files = ['', version].map(each => join(folder, `cfg/config_first${each}.data`))
  for (const file of files) {
    const old = await readFile(file).catch(() => undefined)
    if (!old?.equals(bytes)) await writeWhole(file, bytes)
  }
  return files
}
