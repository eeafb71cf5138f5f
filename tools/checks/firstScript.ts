import { readdir, readFile, stat } from 'node:fs/promises'
import { dirname, join } from 'node:path'

/** All that the loading screen needs. Features load behind it, however many there are. */
const MOST_FIRST_KB = 40
/** With the game's own script: every feature's stores and handlers, but no panels and no battle. */
const MOST_BEFORE_HOME_KB = 300

async function named(page: string): Promise<string[]> {
  const html = await readFile(join(page, 'index.html'), 'utf8')
  return [...html.matchAll(/src="([^"]+\.js)"/g)].map(match => join(page, match[1]))
}

/** Kilobytes of scripts, as compressed as they come over the line, and of those that they import at once. */
async function sizeOf(first: readonly string[]): Promise<number> {
  const scripts = new Set(first)
  let bytes = 0
  for (const script of scripts) {
    bytes += (await stat(`${script}.br`).catch(() => stat(script))).size
    for (const [, name] of (await readFile(script, 'utf8')).matchAll(
      /(?:from|import)\s*["'](\.\/[^"']+\.js)["']/g,
    ))
      scripts.add(join(dirname(script), name))
  }
  return bytes / 1000
}

export const firstScriptSize = async (page: string): Promise<number> => sizeOf(await named(page))

export async function sizeBeforeHome(page: string): Promise<number> {
  const game = (await readdir(join(page, 'assets'))).filter(name => /^game-[\w-]+\.js$/.test(name))
  if (!game.length) throw new Error("The game's script is not among the built ones.")
  return sizeOf([...(await named(page)), ...game.map(name => join(page, 'assets', name))])
}

export async function checkFirstScript(page: string): Promise<string[]> {
  const sizes = [
    ["The page's first script", await firstScriptSize(page), MOST_FIRST_KB],
    ['All script before home', await sizeBeforeHome(page), MOST_BEFORE_HOME_KB],
  ] as const
  return sizes.flatMap(([what, size, most]) =>
    size > most ? `${what} has ${Math.round(size)} KB, not at most ${most}` : [],
  )
}
