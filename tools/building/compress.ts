import { readFile, writeFile } from 'node:fs/promises'
import { extname } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { COMPRESSED } from '../../server/net/files'
import { filesIn } from './cache'
import { few } from './few'

/** Smaller files gain nothing. */
const LEAST_BYTES = 1024

/** So large that a Brotli file beside it is worth its time. */
const LARGE_BYTES = 200_000

/** The best would take twice as long, for two percent. */
const BROTLI = { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } }

/** Puts a compressed form beside every file of the folder that gains by it. */
export async function compress(folder: string): Promise<void> {
  const files = (await filesIn(folder)).filter(file => COMPRESSED[extname(file)])
  await few(files, async file => {
    const bytes = await readFile(file)
    if (bytes.length < LEAST_BYTES) return
    await writeFile(`${file}.gz`, await promisify(gzip)(bytes, { level: 9 }))
    // A seventh less, and much less where a large file has many alike parts. But it takes ten times as long.
    if (file.endsWith('.js') || bytes.length > LARGE_BYTES)
      await writeFile(`${file}.br`, await promisify(brotliCompress)(bytes, BROTLI))
  })
}
