import { readFile, writeFile } from 'node:fs/promises'
import { extname } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { COMPRESSED } from '../server/files'
import { filesIn } from './cache'
import { few } from './few'

/** Smaller files gain nothing. */
const LEAST_BYTES = 1024

/** The best would take twice as long, for two percent. */
const BROTLI = { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } }

/** Puts a compressed form beside every file of the folder that gains by it. */
export async function compress(folder: string): Promise<void> {
  const files = (await filesIn(folder)).filter(file => COMPRESSED[extname(file)])
  await few(files, async file => {
    const bytes = await readFile(file)
    if (bytes.length < LEAST_BYTES) return
    await writeFile(`${file}.gz`, await promisify(gzip)(bytes, { level: 9 }))
    // A seventh less, for which Brotli takes ten times as long: only scripts are large enough to be worth it.
    if (file.endsWith('.js')) await writeFile(`${file}.br`, await promisify(brotliCompress)(bytes, BROTLI))
  })
}
