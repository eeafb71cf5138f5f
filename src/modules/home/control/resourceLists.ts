import { AssetType } from '@/common/assets/AssetType'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { pagesOf } from '@/common/scene/filesOf'
import type { SubloadItem } from '@/common/subloading/ISubloading'

/** An entry of the first configuration that lists resources: each `res` has names, separated by commas. */
type ResourceList = Readonly<Record<string, string | { readonly res?: string }>>

/** The first that a name contains decides; all else are pictures. */
const TYPES = [
  ['.fui', AssetType.package],
  ['.data', AssetType.data],
  ['.mp3', AssetType.sound],
] as const

export function namesListedIn(entry: string): string[] {
  const list: ResourceList = XMLFirstControl.getInstance().getResXMLObj(entry) ?? {}
  return Object.values(list).flatMap(member =>
    typeof member === 'object' && member.res ? member.res.split(',') : [],
  )
}

/** A package brings its atlas pages, since only the build knows how many it has. */
export function filesListedIn(entry: string): SubloadItem[] {
  return namesListedIn(entry).flatMap(assetName => {
    const assetType = TYPES.find(([ending]) => assetName.includes(ending))?.[1] ?? AssetType.atlas
    return [{ assetName, assetType }, ...(assetType === AssetType.package ? pagesOf(assetName) : [])]
  })
}
