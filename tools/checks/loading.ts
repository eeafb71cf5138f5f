import { readFile } from 'node:fs/promises'
import { dirname, join, relative } from 'node:path'
import { parseAst } from 'vite'
import { filesIn } from '../building/cache'

// Features import each other in circles. That does no harm as long as none needs another of its circle while it
// loads, as a base class or for a constant: or it would depend on which of them somebody imports first.

const CHECKED = /^(src\/(?!guicode\/)|server\/|content\/).*(?<!\.test)\.ts$/

interface Node {
  readonly type: string
  readonly [field: string]: any
}

/** Each file without its ending. */
interface Imports {
  readonly all: readonly string[]
  readonly whileLoading: ReadonlySet<string>
}

/** One line for each file that needs another which may not be there yet. */
export function tooEarlyIn(texts: ReadonlyMap<string, string>): string[] {
  const files = new Map([...texts].map(([file, text]) => [file.replace(/\.ts$/, ''), importsOf(file, text)]))
  const known = new Map<string, Set<string>>()
  const reachedFrom = (start: string): Set<string> => {
    const reached = known.get(start) ?? new Set([start])
    if (!known.has(start))
      for (const file of reached) for (const next of files.get(file)?.all ?? []) reached.add(next)
    known.set(start, reached)
    return reached
  }
  return [...files].flatMap(([file, { whileLoading }]) =>
    [...whileLoading]
      .filter(needed => reachedFrom(needed).has(file))
      .map(needed => `${file}.ts needs ${needed} while it loads, and that leads back to it`),
  )
}

/** What knows the one player of a client: its stores, and the hooks that lead to them. */
const STORE = /\bsingle\(|^export const (game|go|\w+Hooks)\b/m

/**
 * One line for each store that the server or the content loads. There it is empty; but in a scenario, where client and server
 * are one process, it is the client's, so no test would notice.
 */
export function storesOnServer(texts: ReadonlyMap<string, string>): string[] {
  const isStore = (file: string): boolean => file.startsWith('src/modules/') && STORE.test(texts.get(file)!)
  const users = new Map([...texts.keys()].filter(file => !file.startsWith('src/')).map(file => [file, '']))
  for (const [user] of users)
    for (const target of isStore(user) ? [] : importsOf(user, texts.get(user)!).all)
      if (texts.has(`${target}.ts`) && !users.has(`${target}.ts`)) users.set(`${target}.ts`, user)
  return [...users].flatMap(([file, user]) =>
    isStore(file) ? `${user} is loaded by the server, where the store ${file} is empty` : [],
  )
}

function importsOf(file: string, text: string): Imports {
  const origins = new Map<string, string>()
  const whileLoading = new Set<string>()
  const all: string[] = []
  const { body } = parseAst(text, { lang: 'ts' }) as Node
  for (const { type, importKind, exportKind, source, specifiers } of body) {
    if (!source || importKind === 'type' || exportKind === 'type') continue
    const name: string = source.value
    const target = name.startsWith('.') ? join(dirname(file), name) : name.replace(/^@\//, 'src/')
    all.push(target)
    if (type === 'ImportDeclaration') for (const { local } of specifiers) origins.set(local.name, target)
  }
  for (const name of namesReadBy(body)) if (origins.has(name)) whileLoading.add(origins.get(name)!)
  return { all, whileLoading }
}

/** Outside functions, types and the fields of objects that are made later. */
function namesReadBy(node: Node | Node[] | null | undefined): string[] {
  if (Array.isArray(node)) return node.flatMap(namesReadBy)
  if (!node?.type || /Function|^Import|^TS(?!.*Expression$)/.test(node.type)) return []
  if (node.type === 'PropertyDefinition' && !node.static) return []
  if (node.type === 'Identifier') return [node.name]
  return Object.entries(node).flatMap(([field, part]) =>
    (field === 'key' || field === 'property') && !node.computed ? [] : namesReadBy(part),
  )
}

export async function checkLoading(): Promise<string[]> {
  const folders = await Promise.all(['src', 'server', 'content'].map(filesIn))
  const files = folders
    .flat()
    .map(file => relative('.', file))
    .filter(file => CHECKED.test(file))
  const texts = new Map(
    await Promise.all(files.map(async file => [file, await readFile(file, 'utf8')] as const)),
  )
  return [...tooEarlyIn(texts), ...storesOnServer(texts)]
}
