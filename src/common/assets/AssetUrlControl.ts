import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { single } from '@/utils/single'

/** A file or a folder of the resource map. */
interface MapRecord {
  /** A file's folder by its number; a folder's path. */
  readonly n: string
  readonly s: string
  /** The name under which a file is published. */
  readonly id: string
}

/** Knows the published names of files. */
export class AssetUrlControl {
  static readonly getInstance = single(() => new AssetUrlControl())

  private published: Map<string, string> | undefined

  /** The address as it is; with `dynamic`, the published one of a file that the resource map knows. */
  translateUrl(url: string, dynamic = false): string {
    if (!dynamic) return url
    this.published ??= this.readMap()
    const id = this.published?.get(url.toLowerCase())
    return id === undefined ? url : `resource/dynamic/${id}`
  }

  /** Nothing while the first configuration file isn't read: the next call tries again. */
  private readMap(): Map<string, string> | undefined {
    const config = XMLFirstControl.getInstance()
    if (!config.isInitParse) return undefined
    const records: Readonly<Record<string, MapRecord>> = config.getResXMLObj('resMap.xml') ?? {}
    const published = new Map<string, string>()
    for (const { n, s, id } of Object.values(records)) {
      const folder = records[Number.parseInt(n, 10)]
      if (folder) published.set((folder.n + s).toLowerCase(), id)
    }
    return published
  }
}
