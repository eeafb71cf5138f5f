/*
 * Passes a number through ordered lists of skill effects, each of which may change it. The lists
 * are plain data, one for each stage of a hit, and `through` walks them from top to bottom, giving
 * each effect the result of the one before. The runs say where the effect rows are looked up and
 * whether the bullet's extra data goes along.
 */
import type { CSVSkillTableData } from '@/staticdata/skills'
import { type AmountType, EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'

/** Effect types that a number passes in turn. */
export interface Hooks {
  /** Whose rows answer: those of the skill that hit, all that the hero carries, or only the first of these. */
  readonly of: 'skill' | 'tower' | 'towerOnce'
  /**
   * The order is part of the result: adding 50 to 100 and then doubling gives 300, while doubling
   * first gives 250.
   */
  readonly types: readonly AmountType[]
  /** They are handed the bullet's `extData`. */
  readonly withExt?: true
}

/**
 * `damageScale` is also in `DAMAGE_SHARE`. Here it is handed the number that is passing through,
 * there the share, so its rows meet two different scales.
 */
export const BEFORE_CRITICAL: readonly Hooks[] = [
  {
    of: 'skill',
    types: [
      EffectType.damageScale,
      EffectType.meteor,
      EffectType.damagePerHeroLevel,
      EffectType.damagePerHitInARow,
      EffectType.spareSkillDamage3,
      EffectType.spareSkillDamage2,
      EffectType.doubleKill,
      EffectType.spareSkillDamage6,
      EffectType.spareSkillDamage4,
      EffectType.spareSkillDamage1,
      EffectType.spareSkillDamage5,
      EffectType.spareSkillDamage7,
    ],
  },
]
export const JUST_BEFORE_CRITICAL: readonly Hooks[] = [
  { of: 'skill', types: [EffectType.artillery, EffectType.damageRateByMorale] },
]

/** Added points first, factors last. */
export const CRITICAL_RATE: readonly Hooks[] = [
  { of: 'tower', types: [EffectType.critAgainstBuff, EffectType.anubisCrit, EffectType.critByKills] },
]

/**
 * Neighbouring runs of the same kind stay apart because only some of them get the extra data.
 * Merging them would hand it to effects that now get none, or keep it from those that do.
 */
export const AFTER_CRITICAL: readonly Hooks[] = [
  { of: 'tower', types: [EffectType.damageRateByRollersHits], withExt: true },
  { of: 'towerOnce', types: [EffectType.spareDamage1], withExt: true },
  { of: 'skill', types: [EffectType.meteorExtra] },
  { of: 'skill', types: [EffectType.shareOfHitPoints], withExt: true },
  { of: 'skill', types: [EffectType.spareHitDamage2, EffectType.gathersEnergy, EffectType.spareHitDamage1] },
  { of: 'skill', types: [EffectType.spareHitDamage3], withExt: true },
  { of: 'tower', types: [EffectType.spareDamage2, EffectType.vegaSquareDamage], withExt: true },
  {
    of: 'towerOnce',
    types: [
      EffectType.guanYuDamage,
      EffectType.monkeyKingDamage,
      EffectType.damageRateByMergeLevels,
      EffectType.damageRateByCombos,
      EffectType.damageRateByHeroLevel,
      EffectType.damageRateAtMergeLevels,
      EffectType.spareDamage3,
      EffectType.spareDamage4,
      EffectType.damageRateByEnergy,
      EffectType.spareDamage5,
      EffectType.spareDamage6,
    ],
  },
]
export const AFTER_PLAYER_SKILL: readonly Hooks[] = [
  { of: 'skill', types: [EffectType.spareHitDamage4] },
  {
    of: 'towerOnce',
    types: [
      EffectType.damageRateAfterKills,
      EffectType.damageRateByFrozen,
      EffectType.damageRateByIngots,
      EffectType.spareDamage7,
      EffectType.spareDamage8,
      EffectType.magicPillSpirits,
      EffectType.magicPillCalm,
      EffectType.magicPillCompany,
      EffectType.spareDamage9,
      EffectType.spareDamage10,
      EffectType.spareDamage11,
      EffectType.spareDamage12,
      EffectType.vegaFieldDamage,
      EffectType.spareDamage13,
      EffectType.spareDamage14,
    ],
  },
]

/** Not a damage passes these, but the share by which it changes. */
export const DAMAGE_SHARE: readonly Hooks[] = [
  {
    of: 'skill',
    types: [
      EffectType.damageScale,
      EffectType.artilleryRank,
      EffectType.artilleryDistance,
      EffectType.damageByFightPower,
    ],
  },
  { of: 'towerOnce', types: [EffectType.spareDamageShare] },
]

/**
 * Returns `given` unchanged if none of the runs has rows to answer. What the number means is up to
 * the caller: it may be a damage, a rate or a share, and no rounding or limit is applied here.
 */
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
    // A skill or hero without any effects skips the whole run, and the value goes on untouched to
    // the next one.
    if (!(of === 'skill' ? skill.skillEffectVec.length : tower.skillEffectMap.size)) continue
    // Stays undefined for a run without `withExt`, even if the caller gave extra data.
    const ext = withExt && extData
    for (let j = 0; j < types.length; j++) {
      // The result replaces the value, so an effect must return the number it was given if it has
      // nothing to change.
      if (of === 'skill') value = effects.check(tower, monster, skill, types[j], value, ext)
      else if (of === 'tower') value = effects.checkByVORole(tower, monster, types[j], value, ext)
      else value = effects.checkOnceByVORole(tower, monster, types[j], value, ext)
    }
  }
  return value
}
