import type { CSVSkillTableData } from '@/staticdata/skills'
import type { AmountType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'

/** Effect types that a number passes in turn. */
export interface Hooks {
  /** Whose rows answer: those of the skill that hit, all that the hero carries, or only the first of these. */
  readonly of: 'skill' | 'tower' | 'towerOnce'
  readonly types: readonly AmountType[]
  /** They are handed the bullet's `extData`. */
  readonly withExt?: true
}

export const BEFORE_CRITICAL: readonly Hooks[] = [
  { of: 'skill', types: [1004, 1011, 1012, 1030, 1034, 1016, 1018, 1070, 1043, 1013, 1057, 1512] },
]
export const JUST_BEFORE_CRITICAL: readonly Hooks[] = [{ of: 'skill', types: [1552, 1593] }]

/** Added points first, factors last. */
export const CRITICAL_RATE: readonly Hooks[] = [{ of: 'tower', types: [1036, 1050, 1020] }]

export const AFTER_CRITICAL: readonly Hooks[] = [
  { of: 'tower', types: [1052], withExt: true },
  { of: 'towerOnce', types: [1058], withExt: true },
  { of: 'skill', types: [1003] },
  { of: 'skill', types: [1007], withExt: true },
  { of: 'skill', types: [1093, 1035, 1017] },
  { of: 'skill', types: [1080], withExt: true },
  { of: 'tower', types: [1077, 1606], withExt: true },
  { of: 'towerOnce', types: [1084, 1086, 1087, 1088, 1506, 1507, 1509, 1511, 1528, 1532, 1533] },
]
export const AFTER_PLAYER_SKILL: readonly Hooks[] = [
  { of: 'skill', types: [1558] },
  {
    of: 'towerOnce',
    types: [1561, 1569, 1574, 1575, 1576, 1582, 1583, 1585, 1586, 1595, 1596, 1599, 1607, 7009, 7012],
  },
]

/** Not a damage passes these, but the share by which it changes. */
export const DAMAGE_SHARE: readonly Hooks[] = [
  { of: 'skill', types: [1004, 1554, 1555, 1560] },
  { of: 'towerOnce', types: [1572] },
]

export function through(
  runs: readonly Hooks[],
  tower: VORole,
  monster: VOMonster,
  skill: CSVSkillTableData,
  given: number,
  extData?: unknown,
): number {
  const effects = PveSkillEffectControl.getInstance()
  let value = given
  for (let i = 0; i < runs.length; i++) {
    const { of, types, withExt } = runs[i]
    if (!(of === 'skill' ? skill.skillEffectVec.length : tower.skillEffectMap.size)) continue
    const ext = withExt && extData
    for (let j = 0; j < types.length; j++) {
      if (of === 'skill') value = effects.check(tower, monster, skill, types[j], value, ext)
      else if (of === 'tower') value = effects.checkByVORole(tower, monster, types[j], value, ext)
      else value = effects.checkOnceByVORole(tower, monster, types[j], value, ext)
    }
  }
  return value
}
