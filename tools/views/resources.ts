import { readFile } from 'node:fs/promises'
import { writeWhole } from '../cache'

export const RESOURCES = 'src/guicode/GUIResources.ts'

export interface BuiltPackage {
  name: string
  id: string
  /** Ids of the packages that must be loaded with it. */
  uses: string[]
  atlas: string[]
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
  const needed = (id: string, found = new Set<string>()): Set<string> => {
    if (found.has(id)) return found
    found.add(id)
    for (const other of byId.get(id)?.uses ?? []) needed(other, found)
    return found
  }
  const lines = packages.map(({ id }) => {
    const numbers = [...needed(id)].flatMap(one => {
      const found = byId.get(one)
      return found ? [`${found.name}.fui`, ...found.atlas].map(file => files.indexOf(file)) : []
    })
    return `  '${id}': '${numbers.join(',')}',`
  })
  return `// Written by the view compiler.
const files = [
${files.map(file => `  '${file}',`).join('\n')}
]

/** By package id: the numbers of the files that its views need. */
const needed: Record<string, string> = {
${lines.join('\n')}
}

export const GUIResources = {
  /** All packages and atlas pages. */
  files: files as readonly string[],
  /** The numbers of the files that a view needs, separated by commas; its address without "ui://". */
  getResUrlIds: (address: string): string | undefined => needed[address.slice(0, 8)],
  /** The file behind a number. */
  getResUrl: (id: number | string): string | undefined => files[Number(id)],
}
`
}
