import { readFile } from 'node:fs/promises'
import { filesIn } from '../building/cache'

/** Texts that become code: some hosts forbid that. */
const MAKES_CODE = /.{0,60}(?<![\w$.])(?:eval\(|new Function\b|Function\().{0,60}/g

/** Operations of the developers' tools, whose names the build would keep. */
const DEVELOPERS_TOOLS = /\b(?:autoMatch|DrawCircle|getSelectTower)\b/g

/** What the build leaves as it is, though browsers of the last five years refuse the whole script or lack the function. */
const TOO_YOUNG = [
  String.raw`\bstatic ?\{`,
  String.raw`#(?!define )\w+ in\b`,
  String.raw`\(\?<[=!]`,
  String.raw`\(\?[ims-]+:`,
  String.raw`RegExp\([^()]+, ?["'\`]\w*v\w*["'\`]\)`,
  String.raw`\.(?:toSpliced|groupBy|fromAsync|withResolvers|(?:is|to)WellFormed|randomUUID|canParse|getOrInsert)\(`,
  String.raw`\.(?:with|union|intersection|(?:symmetricD|d)ifference|is(?:Subset|Superset)Of|isDisjointFrom|throwIfAborted)\(`,
  String.raw`\b(?:Promise\.try|AbortSignal\.(?:any|timeout)|URL\.parse)\(`,
  String.raw`\.(?:entries|keys|values)\(\)\.(?:drop|every|filter|find|flatMap|forEach|map|reduce|some|take|toArray)\(`,
  String.raw`(?<![\w$.])(?:structuredClone|requestIdleCallback|reportError)\(`,
]
const YOUNG = new RegExp(`.{0,60}(?:${TOO_YOUNG.join('|')}).{0,60}`, 'g')

export const tooYoungIn = (script: string): string[] => script.match(YOUNG) ?? []

/** Finds what a release must not hold in the scripts of the built page. */
export async function checkCode(page: string): Promise<string[]> {
  const scripts = (await filesIn(page)).filter(file => file.endsWith('.js'))
  const found = await Promise.all(
    scripts.map(async file => {
      const text = await readFile(file, 'utf8')
      return [
        ...(text.match(MAKES_CODE) ?? []).map(place => `${file} makes code: ${place}`),
        ...tooYoungIn(text).map(place => `${file} is too young for some browsers: ${place}`),
        ...(text.match(DEVELOPERS_TOOLS) ?? []).map(name => `${file} ships a developers' tool: ${name}`),
      ]
    }),
  )
  return found.flat()
}
