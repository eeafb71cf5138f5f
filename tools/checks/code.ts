import { readFile } from 'node:fs/promises'
import { filesIn } from '../cache'

/** Texts that become code: some hosts forbid that. */
const MAKES_CODE = /.{0,60}(?<![\w$.])(?:eval\(|new Function\b|Function\().{0,60}/g

/** Finds what makes code out of texts in the scripts of the built page. */
export async function checkCode(page: string): Promise<string[]> {
  const scripts = (await filesIn(page)).filter(file => file.endsWith('.js'))
  const found = await Promise.all(
    scripts.map(async file => (await readFile(file, 'utf8')).match(MAKES_CODE) ?? []),
  )
  return found.flatMap((places, i) => places.map(place => `${scripts[i]} makes code: ${place}`))
}
