import { readFile } from 'node:fs/promises'
import { filesIn } from '../cache'

/** Texts that become code: some hosts forbid that. */
const MAKES_CODE = /.{0,60}(?<![\w$.])(?:eval\(|new Function\b|Function\().{0,60}/g

/** Operations of the developers' tools, whose names the build would keep. */
const DEVELOPERS_TOOLS = /\b(?:autoMatch|DrawCircle|getSelectTower)\b/g

/** Finds what a release must not hold in the scripts of the built page. */
export async function checkCode(page: string): Promise<string[]> {
  const scripts = (await filesIn(page)).filter(file => file.endsWith('.js'))
  const found = await Promise.all(
    scripts.map(async file => {
      const text = await readFile(file, 'utf8')
      return [
        ...(text.match(MAKES_CODE) ?? []).map(place => `${file} makes code: ${place}`),
        ...(text.match(DEVELOPERS_TOOLS) ?? []).map(name => `${file} ships a developers' tool: ${name}`),
      ]
    }),
  )
  return found.flat()
}
