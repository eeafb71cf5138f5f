import { TypeHorseProperties as Type } from '@/consts/TypeHorseProperties'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'

/** How a property's value is written. */
const AMOUNT = 1
const SHARE = 2

const PROPERTIES: Readonly<Record<number, { form: number; name: WordKey; state: number }>> = {
  [Type.HORSE_TYPE_HP_RATIO]: { form: SHARE, name: 'common_hp1', state: 2 },
  [Type.HORSE_TYPE_ATK_RATIO]: { form: SHARE, name: 'common_attack1', state: 0 },
  [Type.HORSE_TYPE_SPEED]: { form: AMOUNT, name: 'common_speed', state: 3 },
  [Type.HORSE_TYPE_DEFENSE_RATIO]: { form: SHARE, name: 'common_defence1', state: 1 },
  [Type.HORSE_TYPE_MAXHP_PERCENT]: { form: AMOUNT, name: 'common_hp1', state: 2 },
  [Type.HORSE_TYPE_ATTACK_PERCENT]: { form: AMOUNT, name: 'common_attack1', state: 0 },
  [Type.HORSE_TYPE_ARMOR_PERCENT]: { form: AMOUNT, name: 'common_defence1', state: 1 },
}

/** From type 1 on. */
const ELEMENTS = ['火系', '水系', '风系', '土系']

/** How the properties of mounts are named and written. */
export class HorseUtils {
  static getHorsePropType(attr: number): number {
    return PROPERTIES[attr]?.form ?? AMOUNT
  }

  static getHorsePropertyValueStr(attr: number, value: number): string {
    return HorseUtils.getHorsePropType(attr) === SHARE ? `${Math.round(value * 100)}%` : String(value)
  }

  static getHorsePropNameByType(attr: number): string {
    return PROPERTIES[attr] ? word(PROPERTIES[attr].name) : ''
  }

  static getStateType(attr: number): number {
    return PROPERTIES[attr]?.state ?? 0
  }

  static getHorseRestraintNameByType(type: number): string {
    return ELEMENTS[type - 1] ?? ''
  }
}
