/*
 * Works out one hit of a trainer with a shorter chain than a tower's: skill damage, critical
 * factor, element, damage change, final reduction and the kill effect. Each step takes the result
 * of the one before, and the sum is rounded down only at the end, then shown and returned.
 */
import type { CSVSkillTableData } from '@/staticdata/skills'
import { MonsterAttribute } from '../monster/monsterKinds'
import { show } from '../seams/show'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'
import { damageChangeFactor } from './formulas'
import {
  AttackerAttribute,
  checkFinalReduce,
  criticalFactorOf,
  dealsDamage,
  getTrainerElementDamage,
  HitStyle,
  rollCritical,
  skillDamageOf,
} from './steps'

/** The damage of one hit of a trainer, which is also shown. */
export function caculatTrainerSkillHurtMonster(
  trainer: VORole,
  monster: VOMonster,
  skill: CSVSkillTableData,
): number {
  if (!dealsDamage(skill)) return 1
  const effects = PveSkillEffectControl.getInstance()
  // Held at 0 or more before the critical factor can multiply it.
  let damage = Math.max(skillDamageOf(skill, trainer), 0)
  const isCritical = rollCritical(trainer.getCurrentAttributeByType(AttackerAttribute.critRate), monster)
  if (isCritical) damage *= criticalFactorOf(trainer, monster)
  damage = getTrainerElementDamage(damage, trainer, monster, skill)
  // Only the trainer's attribute is divided by 100, so 25 goes in as 0.25, while the monster's
  // goes in as stored.
  damage *= damageChangeFactor(
    trainer.getCurrentAttributeByType(AttackerAttribute.damageChange) / 100,
    monster.getCurrentAttributeByType(MonsterAttribute.resistDamageChange),
  )
  // These two checks are made for what they set off; neither result reaches the damage.
  effects.checkByVORole(trainer, monster, EffectType.freeze, false)
  effects.checkByVORole(trainer, monster, EffectType.trainerMoreUsesByHits, false)
  damage = checkFinalReduce(monster, damage)
  damage = Math.floor(effects.check(trainer, monster, skill, EffectType.trainerKill, damage))
  show.addHurtNumber(monster, damage, isCritical ? HitStyle.critical : HitStyle.plain)
  return damage
}
