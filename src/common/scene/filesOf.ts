import { AssetType } from '@/common/assets/AssetType'
import { VOSubloadItem } from '@/common/assets/VOSubloadItem'
import { GUIResources } from '@/guicode/GUIResources'

/** The packages, atlas pages and sounds that a view needs. */
export function filesOf({ url }: { readonly url: string }): VOSubloadItem[] {
  const ids = GUIResources.getResUrlIds(url.slice('ui://'.length))
  return ids ? ids.split(',').map(id => fileItem(GUIResources.getResUrl(id)!)) : []
}

/** The atlas pages of a package, "gui/game_items.fui". */
export function pagesOf(file: string): VOSubloadItem[] {
  const start = `${file.slice('gui/'.length, -'.fui'.length)}_atlas`
  return GUIResources.files.filter(each => each.startsWith(start)).map(fileItem)
}

/** False for a package or page that the content does not have: the build writes only those with views. */
export const isBuilt = ({ assetName }: { readonly assetName: string }): boolean =>
  !assetName.startsWith('gui/') || GUIResources.files.includes(assetName.slice('gui/'.length))

const fileItem = (file: string): VOSubloadItem => {
  if (file.includes('.fui')) return VOSubloadItem.create(`gui/${file}`, AssetType.package)
  if (file.includes('.mp3')) return VOSubloadItem.create(file, AssetType.sound)
  return VOSubloadItem.create(`gui/${file}`, AssetType.atlas)
}
