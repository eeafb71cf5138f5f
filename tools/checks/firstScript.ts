import { readFile, stat } from 'node:fs/promises'
import { join } from 'node:path'

/** All that the loading screen needs. Features load behind it, however many there are. */
const MOST_KB = 500

/** Compressed kilobytes of the scripts that the built page names itself. */
export async function firstScriptSize(page: string): Promise<number> {
  const html = await readFile(join(page, 'index.html'), 'utf8')
  const scripts = [...html.matchAll(/(?:src|href)="([^"]+\.js)"/g)].map(match => join(page, `${match[1]}.gz`))
  const sizes = await Promise.all(scripts.map(async script => (await stat(script)).size))
  return sizes.reduce((sum, size) => sum + size, 0) / 1000
}

export async function checkFirstScript(page: string): Promise<string[]> {
  const size = await firstScriptSize(page)
  return size > MOST_KB ? [`The page's first script has ${Math.round(size)} KB, not at most ${MOST_KB}`] : []
}
