import { single } from '@/utils/single'
import type { ConfigPack } from './ConfigPack'
import { openPack } from './packFiles'

/** Descriptions of animations and other named entries. */
export class XMLControl {
  static readonly getInstance = single(() => new XMLControl())

  private pack: ConfigPack | undefined

  get isInitParse(): boolean {
    return !!this.pack
  }

  /** Opens the loaded pack, once. False: it is missing or damaged and has to be loaded again. */
  parse(): boolean {
    this.pack ??= openPack('cfg/config.data')
    return this.isInitParse
  }

  /** The entry that the last part of a path names; nothing, if there is none. */
  getResXMLObj(path: string): any {
    return this.pack?.get(path.slice(path.lastIndexOf('/') + 1))
  }
}
