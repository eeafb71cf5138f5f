import type { Bytes } from '@/engine/Bytes'
import { single } from '@/utils/single'
import { ConfigPack } from './ConfigPack'

/** What must be known before any UI package is loaded: the scenes, lists of resources, their addresses. */
export class XMLFirstControl {
  static readonly getInstance = single(() => new XMLFirstControl())

  private pack: ConfigPack | undefined

  get isInitParse(): boolean {
    return !!this.pack
  }

  /** Reads the unpacked file, from a reader that stands at its start and reads big-endian. Damage throws. */
  parse(reader: Bytes): void {
    this.pack = new ConfigPack(reader)
  }

  /** The entry of this name; nothing, if there is none. */
  getResXMLObj(name: string): any {
    return this.pack?.get(name)
  }
}
