import { createHash } from 'node:crypto'
import { registeredPackages, registerOf } from './register'

/**
 * All addresses of views and pictures. The game's code knows some by heart: those stand in the register as
 * `url`. The others follow from names, so that they stay the same whatever else changes.
 */
const SCHEME = 'ui://'
const PACKAGE = 8

export const CLASSES = 'src/guicode/viewuicode'

/** The package whose pictures all others share. */
export const COMMON = 'basic_component'

export const hash = (text: string, length: number): string =>
  BigInt(`0x${createHash('sha256').update(text).digest('hex')}`)
    .toString(36)
    .slice(0, length)

function collectPackageIds(): Map<string, string> {
  const ids = new Map<string, string>()
  const taken = new Map<string, string>()
  for (const name of registeredPackages()) {
    const url = Object.values(registerOf(name)).find(entry => entry.url)?.url
    const id = url?.slice(SCHEME.length, SCHEME.length + PACKAGE) ?? hash(name, PACKAGE)
    if (taken.has(id)) throw new Error(`The packages ${name} and ${taken.get(id)} have the same id ${id}`)
    taken.set(id, name)
    ids.set(name, id)
  }
  return ids
}

let packageIds: Map<string, string> | undefined

/** Eight characters. */
export function packageId(name: string): string {
  packageIds ??= collectPackageIds()
  return packageIds.get(name) ?? hash(name, PACKAGE)
}

/** A component's id in its package: the one that code knows, or its name. */
export const componentId = (name: string, url?: string): string => (url ? itemIdIn(url) : name)

export const pictureId = (key: string): string => `p_${hash(key, 8)}`

export const address = (packageName: string, item: string): string => SCHEME + packageId(packageName) + item

export const packageIdIn = (url: string): string => url.slice(SCHEME.length, SCHEME.length + PACKAGE)

export const itemIdIn = (url: string): string => url.slice(SCHEME.length + PACKAGE)
