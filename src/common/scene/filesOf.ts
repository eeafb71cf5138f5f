import { AssetType } from '@/common/assets/AssetType'
import { VOSubloadItem } from '@/common/assets/VOSubloadItem'
import { GUIResources } from '@/guicode/GUIResources'

/** The packages, atlas pages and sounds that a view needs. */
export function filesOf({ url }: { readonly url: string }): VOSubloadItem[] {
  return filesBehind(GUIResources.getResUrlIds(url.slice('ui://'.length)))
}

/** The atlas pages of a package, "gui/game_items.fui", but for those that only few of its views show. */
export function pagesOf(file: string): VOSubloadItem[] {
  const name = file.slice('gui/'.length, -'.fui'.length)
  return filesBehind(GUIResources.getUsualIds(name)).filter(({ assetName }) =>
    assetName.startsWith(`gui/${name}_atlas`),
  )
}

const filesBehind = (ids = ''): VOSubloadItem[] =>
  ids ? ids.split(',').map(id => fileItem(GUIResources.getResUrl(id)!)) : []

/** False for a package or page that the content does not have: the build writes only those with views. */
export const isBuilt = ({ assetName }: { readonly assetName: string }): boolean =>
  !assetName.startsWith('gui/') || GUIResources.files.includes(assetName.slice('gui/'.length))

const fileItem = (file: string): VOSubloadItem => {
  if (file.includes('.fui')) return VOSubloadItem.create(`gui/${file}`, AssetType.package)
  if (file.includes('.mp3')) return VOSubloadItem.create(file, AssetType.sound)
  return VOSubloadItem.create(`gui/${file}`, AssetType.atlas)
}
