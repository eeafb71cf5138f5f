import { XMLControl } from '@/common/configs/XMLControl'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { VOPlist } from './VOPlist'
import { type PlistRecord, VOPlistAnimation } from './VOPlistAnimation'

/** A set of animations as its configuration entry has it. */
export interface PlistEntry {
  plists: readonly string[]
  animations: Readonly<Record<string, PlistRecord>>
}

/** The sets of frame animations by the names of their configuration entries. */
export class VOPlistControl {
  static readonly getInstance = single(() => new VOPlistControl())

  private readonly sets = new Map<string, VOPlist>()

  /** The set of this name; without animations, if the configuration has none. */
  getVOPlist(name: string): VOPlist {
    const known = this.sets.get(name)
    if (known) return known
    const set = new VOPlist()
    const configs = XMLControl.getInstance()
    // Before the configuration has been read there is no answer yet, and nothing to keep.
    if (configs.isInitParse) this.sets.set(name, set)
    const entry: PlistEntry | undefined = configs.getResXMLObj(name)
    if (!entry) {
      LogUtils.error(`缺少动画配置:${name}.animation`)
      return set
    }
    set.plists.push(...entry.plists)
    for (const record of Object.values(entry.animations))
      set.animations.set(record.name, new VOPlistAnimation(record))
    return set
  }
}
