import { loader } from '@/engine/Loader'
import { report } from '@/engine/report'
import type { Texture } from '@/engine/Texture'
import type { ComponentEntry, PackageFile } from './format'

/** Every address is "ui://", eight characters of the package's id, and the item's id. */
const SCHEME = 'ui://'
const ITEM_AT = SCHEME.length + 8

interface Package {
  file: PackageFile
  /** Folder of the atlas pages, such as "resource/gui/". */
  folder: string
  /** Pictures cut from the pages so far, by item id. */
  pictures: Map<string, Texture>
  /** Item ids of components by their names. */
  names: Map<string, string>
}

const byId = new Map<string, Package>()
const byName = new Map<string, Package>()

export function registerPackage(file: PackageFile, folder: string): void {
  const names = new Map(Object.entries(file.components).map(([id, entry]) => [entry.name, id]))
  const entry = { file, folder, pictures: new Map(), names }
  byId.set(file.id, entry)
  byName.set(file.name, entry)
}

export const packageKnown = (idOrName: string): boolean => byId.has(idOrName) || byName.has(idOrName)

export const isKitAddress = (url: string): boolean => url.startsWith(SCHEME)

/** The address of a component by the names of package and component; "" without such a one. */
export function addressOf(packageName: string, itemName: string): string {
  const found = byName.get(packageName)
  const item = found?.names.get(itemName)
  return found && item !== undefined ? SCHEME + found.file.id + item : ''
}

const packageOf = (url: string): Package | undefined => byId.get(url.slice(SCHEME.length, ITEM_AT))

export function findComponent(url: string): ComponentEntry | undefined {
  return packageOf(url)?.file.components[url.slice(ITEM_AT)]
}

/** The picture behind an address, if there is one. Its atlas page may still come: nobody waits for that of a hidden picture. */
export function findPicture(url: string): Texture | undefined {
  const from = packageOf(url)
  const item = url.slice(ITEM_AT)
  const known = from?.pictures.get(item)
  if (known) return known
  const entry = from?.file.pictures[item]
  if (!entry) {
    report.note(`no picture at ${url}`)
    return undefined
  }
  const page = loader.pictureAt(from.folder + from.file.atlas[entry.page])
  const [x, y, width, height] = entry.box
  const texture = page.cut({ x, y, width, height, scale: entry.scale ?? from.file.scale, grid: entry.grid })
  texture.width = entry.size[0]
  texture.height = entry.size[1]
  from.pictures.set(item, texture)
  return texture
}
