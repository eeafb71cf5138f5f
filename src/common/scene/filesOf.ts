import { AssetType } from '@/common/assets/AssetType'
import { VOSubloadItem } from '@/common/assets/VOSubloadItem'
import { GUIResources } from '@/guicode/GUIResources'

/** The packages, atlas pages and sounds that a view needs. */
export function filesOf({ url }: { readonly url: string }): VOSubloadItem[] {
  const ids = GUIResources.getResUrlIds(url.slice('ui://'.length))
  return ids ? ids.split(',').map(id => fileItem(GUIResources.getResUrl(id)!)) : []
}

const fileItem = (file: string): VOSubloadItem => {
  if (file.includes('.fui')) return VOSubloadItem.create(`gui/${file}`, AssetType.package)
  if (file.includes('.mp3')) return VOSubloadItem.create(file, AssetType.sound)
  return VOSubloadItem.create(`gui/${file}`, AssetType.atlas)
}
