import { type Setting, settingOf } from '@/globals/settings'
import { DropItem } from '@/staticdata/cells'
import { single } from '@/utils/single'

/** `Number` would read "0x10" as 16; settings are decimal. */
const OTHER_BASE = /^\s*0[box]/i

/** The numbers and texts that tune the game, by name. The content's settings say what each one decides. */
export class ConfigIntUtilsControl {
  static readonly getInstance = single(() => new ConfigIntUtilsControl())

  /** The value as it is written; "" for a name that is missing. */
  getConfigByName<Name extends string>(name: Setting<Name>): string {
    return settingOf(name) ?? ''
  }

  /** The value as a number, which may have a fraction or be none; -1 for a name that is missing. */
  getConfigIntByName<Name extends string>(name: Setting<Name>): number {
    const text = settingOf(name) ?? '-1'
    return OTHER_BASE.test(text) ? Number.NaN : Number(text)
  }

  /** The value as a new list of rewards or costs. */
  getConfigVecDropItemByName<Name extends string>(name: Setting<Name>): DropItem[] {
    const parts = (settingOf(name) ?? '').split('|').filter(Boolean)
    return parts.map(part => DropItem.create(part))
  }
}
