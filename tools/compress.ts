import { readFile, rm, stat, writeFile } from 'node:fs/promises'
import { extname } from 'node:path'
import { promisify } from 'node:util'
import { gzip } from 'node:zlib'
import { COMPRESSED } from '../server/files'
import { filesIn } from './cache'

/** Smaller files gain nothing. */
const LEAST_BYTES = 1024

/** Puts a compressed form beside every file of the folder that gains by it, where it is missing or old. */
export async function compress(folder: string): Promise<void> {
  const files = await filesIn(folder)
  const present = new Set(files)
  await Promise.all(
    files.map(async file => {
      if (file.endsWith('.gz') && !present.has(file.slice(0, -3))) return rm(file)
      if (!COMPRESSED[extname(file)]) return
      const { size, mtimeMs } = await stat(file)
      const small = `${file}.gz`
      if (present.has(small) && (await stat(small)).mtimeMs >= mtimeMs) return
      if (size < LEAST_BYTES) return rm(small, { force: true })
      await writeFile(small, await promisify(gzip)(await readFile(file), { level: 9 }))
    }),
  )
}
