import { readFile } from 'node:fs/promises'
import { writeWhole } from '../building/cache'
import { COMMON, itemIdIn, packageIdIn, WITH_STAGES } from './ids'

export const RESOURCES = 'src/guicode/GUIResources.ts'

export interface BuiltPackage {
  name: string
  id: string
  /** By address of its components: what they show of others. */
  shows: Record<string, string[]>
  /** Addresses of those that are opened by themselves. */
  screens: string[]
  atlas: string[]
  /** The atlas pages of its pictures, by item id. */
  pictures: Record<string, number>
}

/** Writes what the game asks of all packages together: the files that a view needs. */
export async function writeResources(packages: readonly BuiltPackage[]): Promise<void> {
  const text = resources(packages)
  // An unchanged file is left alone, so that nothing is reloaded for it.
  if ((await readFile(RESOURCES, 'utf8').catch(() => '')) !== text) await writeWhole(RESOURCES, text)
}

function resources(packages: readonly BuiltPackage[]): string {
  const files = packages.flatMap(({ name, atlas }) => [`${name}.fui`, ...atlas])
  const byId = new Map(packages.map(one => [one.id, one]))
  const shows = new Map(packages.flatMap(one => Object.entries(one.shows)))
  const placed = new Set([...shows.values()].flat())
  const numbersOf = (id: string, addresses: readonly string[]): string => {
    const shown = shownIn(addresses, shows)
    return [...new Set([id, ...[...shown].map(packageIdIn).sort()])]
      .flatMap(one => byId.get(one) ?? [])
      .flatMap(one => [`${one.name}.fui`, ...pagesOf(one, shown)].map(file => files.indexOf(file)))
      .join()
  }
  const lines = packages.map(one => {
    const own = Object.keys(one.shows)
    // What no other component places is either a screen, or made by code for any screen of the package.
    const made = own.filter(address => !placed.has(address) && !one.screens.includes(address))
    const besides = one.name === COMMON ? [] : made
    const viewsBy = new Map<string, string>()
    for (const address of one.screens) {
      const numbers = numbersOf(one.id, [address, ...besides])
      viewsBy.set(numbers, `${viewsBy.get(numbers) ?? ''} ${itemIdIn(address)}`.trim())
    }
    const [mostNamed = ''] = [...viewsBy.keys()].toSorted(
      (a, b) => viewsBy.get(b)!.length - viewsBy.get(a)!.length,
    )
    // With nothing made by code, the longest list of views may go unnamed.
    const usual = made.length ? numbersOf(one.id, made) : mostNamed
    viewsBy.delete(usual)
    const others = [...viewsBy].map(([numbers, views]) => `'${numbers}': '${views}'`)
    return `  ['${one.id}', '${one.name}', ${one.atlas.length}, '${usual}', { ${others.join(', ')} }],`
  })
  return `// Written by the view compiler.
type Package = [id: string, name: string, pages: number, needed: string, others: Record<string, string>]

/** The numbers of the files that its views need; then other numbers, and the views that need those instead. */
const packages: readonly Package[] = [
${lines.join('\n')}
]

const byId = new Map(packages.map(one => [one[0], one]))
const files = packages.flatMap(([, name, pages]) => [
  \`\${name}.fui\`,
  ...Array.from({ length: pages }, (_, page) => \`\${name}_atlas0\${page ? \`_\${page}\` : ''}.png\`),
])

export const GUIResources = {
  /** All packages and atlas pages. */
  files: files as readonly string[],
  /** The numbers of the files that a view needs, separated by commas; its address without "ui://". */
  getResUrlIds(address: string): string | undefined {
    const [, , , needed, others = {}] = byId.get(address.slice(0, 8)) ?? []
    const view = address.slice(8)
    return Object.keys(others).find(numbers => others[numbers].split(' ').includes(view)) ?? needed
  },
  /** The same for whatever a package shows without being asked for a certain view. */
  getUsualIds: (name: string): string | undefined => packages.find(one => one[1] === name)?.[3],
  /** The file behind a number. */
  getResUrl: (id: number | string): string | undefined => files[Number(id)],
}
`
}

/** The addresses of these components, and of all that they show. */
function shownIn(
  addresses: readonly string[],
  shows: ReadonlyMap<string, readonly string[]>,
): ReadonlySet<string> {
  const seen = new Set(addresses)
  // A set that grows is walked to its end.
  for (const address of seen) for (const other of shows.get(address) ?? []) seen.add(other)
  return seen
}

/** Some packages have their pages in the order in which they show: who needs one has those before it. */
function pagesOf({ name, id, atlas, pictures }: BuiltPackage, shown: ReadonlySet<string>): string[] {
  if (!WITH_STAGES.includes(name)) return atlas
  const own = [...shown].filter(one => packageIdIn(one) === id)
  return atlas.slice(0, 1 + Math.max(-1, ...own.map(one => pictures[itemIdIn(one)] ?? -1)))
}
