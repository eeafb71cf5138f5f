import { type StructAttribute, StructSkillParam } from '@/staticdata/cells'
import type { VORole } from '../vos/VORole'

type Param = Readonly<StructSkillParam>
type HeroRow = { readonly baseAttr: readonly Readonly<StructAttribute>[] }

/**
 * A skill parameter stands for a unit's attribute × `paramMult` + `paramAbs`. One with a missing field is worth 0,
 * and without a unit only `paramAbs` counts.
 */
export class SkillParamStructUtils {
  /** With buffs. */
  static getCurrentAttributeByType(
    param: Param,
    role: VORole | undefined,
    type = param.paramAttribute,
  ): number {
    if (!isCorrect(param)) return 0
    return role && param.paramMult ? worth(param, role.getCurrentAttributeByType(type)) : param.paramAbs
  }

  /** Without buffs. */
  static getBaseAttributeByType(param: Param, role: VORole | undefined, type = param.paramAttribute): number {
    if (!isCorrect(param)) return 0
    return role && param.paramMult ? worth(param, role.getBaseAttributeByType(type)) : param.paramAbs
  }

  /** Without buffs and extra attributes. */
  static getTableDataAttributeByType(
    param: Param,
    role: VORole | undefined,
    type = param.paramAttribute,
  ): number {
    if (!isCorrect(param)) return 0
    return role && param.paramMult ? worth(param, role.getTableDataAttributeByType(type)) : param.paramAbs
  }

  /** For a hero outside a battle. */
  static getBasicAttribute(param: Param, hero: HeroRow | undefined): number {
    return isCorrect(param)
      ? worth(param, SkillParamStructUtils.getHeroAttrByType(hero, param.paramAttribute))
      : 0
  }

  static getHeroAttrByType(hero: HeroRow | undefined, type: number): number {
    return (hero?.baseAttr.find(attribute => attribute.type === type)?.value ?? 0) / 100
  }

  /** Rows are shared: only a parameter of one's own may be changed in place. */
  static multiply(
    param: Param | undefined,
    mult: number,
    abs: number,
    copy = true,
  ): StructSkillParam | undefined {
    return param && changed(param, param.paramMult * mult, param.paramAbs * abs, copy)
  }

  static add(param: Param | undefined, mult: number, abs: number, copy = true): StructSkillParam | undefined {
    return param && changed(param, param.paramMult + mult, param.paramAbs + abs, copy)
  }

  /** False for an empty cell. */
  static readonly isCorrect = isCorrect

  static equal(a: Param, b: Param): boolean {
    return a.paramMult === b.paramMult && a.paramAbs === b.paramAbs && a.paramAttribute === b.paramAttribute
  }

  static cloneParam(param: Param): StructSkillParam {
    return Object.assign(new StructSkillParam(), param)
  }

  /** Beside an attribute that is not 0, `paramAbs` counts in hundredths. */
  getMultiBasicAttrByType(param: Param, attribute: number): number {
    if (!isCorrect(param)) return 0
    return attribute ? attribute * param.paramMult + param.paramAbs / 100 : param.paramAbs
  }
}

function isCorrect(param: Param): boolean {
  return !Number.isNaN(param.paramMult + param.paramAbs + param.paramAttribute)
}

function worth(param: Param, attribute: number): number {
  return attribute * param.paramMult + param.paramAbs
}

function changed(param: Param, paramMult: number, paramAbs: number, copy: boolean): StructSkillParam {
  return Object.assign(copy ? SkillParamStructUtils.cloneParam(param) : param, { paramMult, paramAbs })
}
