import { storage } from '@/engine/Storage'
import { single } from '@/utils/single'

const NO_DAMAGE_NUMBERS = 'SETTING_DAMAGE_TYPE'
const FEWER_EFFECTS = 'SETTING_WEAKEN_EFFECT'

/** What battles show. The device remembers it, and each battle copies it when it starts. */
export class VoSettingControl {
  static readonly getInstance = single(() => new VoSettingControl())

  /** 1 hides the damage numbers. */
  get damageType(): number {
    return Number(storage.getItem(NO_DAMAGE_NUMBERS) === '1')
  }
  set damageType(type: number) {
    storage.setItem(NO_DAMAGE_NUMBERS, String(type))
  }

  /** 1 hides the effects that a battle can do without. */
  get weakenEffect(): number {
    return Number(storage.getItem(FEWER_EFFECTS) === '1')
  }
  set weakenEffect(type: number) {
    storage.setItem(FEWER_EFFECTS, String(type))
  }
}
