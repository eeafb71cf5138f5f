import { readFile } from 'node:fs/promises'
import { basename, dirname, join, relative } from 'node:path'
import { filesIn } from '../building/cache'

/** The simulation, with the strength limits that every mode has and the duel's spirit; what shows it stands apart. */
export const BATTLE =
  /^src\/modules\/battle\/(base|(cooperation_union_boss|battle_mythic_plus)\/vos|battle_pve\/(ext_\w+|pve_function|strength_limit|vos|trophy|equip|drop))\/(?!(.*\/)?(render\/|View[A-Z]))|^src\/modules\/battle\/battle_duel\/(Pve|duelSpirit)/

/**
 * The rooms of the client in the order in which they may use each other: each uses itself and what stands
 * before it. The first one that fits a file is its room.
 */
const ROOMS: readonly (readonly [name: string, files: RegExp])[] = [
  ['engine', /^src\/engine\//],
  ['kit', /^src\/uikit\//],
  ['view classes', /^src\/guicode\//],
  ['tables', /^src\/staticdata\//],
  // The spinner's name has no folder in it, yet every wait shows it. Hints stand among the features, and tell
  // every refusal. Loading screens and waits stand in the framework's folders, but know alerts and battles.
  [
    'framework',
    /^src\/((common(?!\/subloading\/(Game|Wait))|utils(?!\/ItemUtils\b)|globals|consts|manager)\/|LoadingGraphics\b|modules\/hint\/Hint)/,
  ],
  // ItemUtils stands among the utilities, but it asks tables through their lookups.
  ['data', /^src\/(modules\/(protocol|utils)|utils)\//],
  ['battle', BATTLE],
  ['features', /^src\/(modules|common\/subloading)\//],
  ['platform', /^src\/platform\//],
  ['entry', /^src\/[^/]+$/],
]

/** What some files may not use although it stands before them. */
const CLOSED: readonly (readonly [files: RegExp, uses: RegExp, why: string])[] = [
  [BATTLE, /^src\/(engine|uikit|guicode)\//, 'the battle computes without engine and kit'],
  [/^src\//, /^(server|tools|tests)\//, 'the client stands without its tools'],
  [/^content\//, /^server\//, 'the server reads the content'],
]

const IMPORT =
  /(?:^|\n)\s*(?:import|export)\s+(?:[^'"`;=()]*?\sfrom\s*)?['"]([^'"]+)['"]|\bimport\(\s*['"]([^'"]+)['"]/g

const roomOf = (file: string): number => ROOMS.findIndex(([, files]) => files.test(file))

/** What a source file breaks of the house's rules, one line each. */
export function faultsOf(file: string, text: string): string[] {
  const faults = usesOf(file, text).flatMap(target => {
    const closed = CLOSED.find(([files, uses]) => files.test(file) && uses.test(target))
    if (closed) return `uses ${target}: ${closed[2]}`
    const [from, to] = [roomOf(file), roomOf(target)]
    return from >= 0 && to > from ? `uses ${target}: ${ROOMS[to][0]} stands behind ${ROOMS[from][0]}` : []
  })
  const name = basename(file).replace(/\.tsx?$/, '')
  if (name === 'index') faults.push('is a barrel: import from the files themselves')
  // View classes stand in files that bear their package's name.
  if (/^[A-Z]\w*$/.test(name) && !file.startsWith('src/guicode/viewuicode/') && !exports(text, name))
    faults.push(`does not export ${name}`)
  return faults.map(fault => `${file} ${fault}`)
}

/** A class under its name, or the one object of it that everybody uses. */
const exports = (text: string, name: string): boolean =>
  new RegExp(`\\bexport\\b[^\\n;]*\\b[${name[0]}${name[0].toLowerCase()}]${name.slice(1)}\\b`).test(text)

/** Modules of this project by their path without ending, others by their names. */
const usesOf = (file: string, text: string): string[] =>
  [...text.matchAll(IMPORT)].map(([, from, dynamic]) => {
    const name = from ?? dynamic
    return name.startsWith('.') ? join(dirname(file), name) : name.replace(/^@\//, 'src/')
  })

/** Checks the whole client, and the content. */
export async function checkRooms(): Promise<string[]> {
  const all = [...(await filesIn('src')), ...(await filesIn('content'))]
  const files = all.filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
  const faults = await Promise.all(
    files.map(async file => faultsOf(relative('.', file), await readFile(file, 'utf8'))),
  )
  return faults.flat()
}
