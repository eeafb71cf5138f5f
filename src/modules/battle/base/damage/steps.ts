/*
 * Joins the attributes of an attacker and a monster to the bare arithmetic in the formulas. The
 * steps read the attributes, let skill effects adjust some of them, and pass the results on.
 * Damage goes in and comes out as a number; nothing here takes hit points from the monster. The
 * critical roll is the one step that draws from the shared chance sequence itself.
 */
import { TypeElement } from '@/consts/TypeElement'
import type { CSVSkillTableData } from '@/staticdata/skills'
import { chance } from '../chance'
import { MonsterAttribute } from '../monster/monsterKinds'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'
import { criticalFactor, criticalRate, elementFactor, reductionFactor, shieldFactor } from './formulas'

// The steps that the hits of heroes and of trainers share.

export const AttackerAttribute = {
  attack: 1,
  critRate: 3,
  critDamage: 4,
  damageChange: 15,
  damageChangePercent: 30,
  /** The first of five, in the order of the elements; so is the next. */
  elementAttack: 31,
  elementBonus: 37,
  shieldBreak: 42,
  shieldBreakBonus: 43,
} as const

/** How a damage's number is shown. A hit may be both: the two add up. */
export const HitStyle = { plain: 0, critical: 1, overTime: 2, special: 3 } as const

/** Any other skill takes just one hit point. */
export function dealsDamage({ skillReleaseType }: CSVSkillTableData): boolean {
  return skillReleaseType === 1 || skillReleaseType === 5
}

export function hasElement({ elementType }: CSVSkillTableData): boolean {
  return elementType >= TypeElement.ELEMENT_TYPE_FIRE && elementType <= TypeElement.ELEMENT_TYPE_DARK
}

export function skillDamageOf(skill: CSVSkillTableData, attacker: VORole): number {
  return SkillParamStructUtils.getCurrentAttributeByType(skill.skillDamage, attacker)
}

/** A rate of 10 gives nine critical hits in a hundred. */
export function rollCritical(rate: number, monster: VOMonster): boolean {
  const resistance = monster.getCurrentAttributeByType(MonsterAttribute.resistCritrate)
  // The draw is made even when the rate is 0. Skipping it then would shift the draws that follow.
  // A rate of 120 against a resistance of 25 leaves 95, so draws from 1 to 94 are critical.
  return chance.randomMinMaxInt(1, 100) < criticalRate(rate, resistance)
}

/**
 * Both attributes are percents: 200 against a resistance of 50 gives a factor of 1.5.
 */
export function criticalFactorOf(attacker: VORole, monster: VOMonster): number {
  return criticalFactor(
    attacker.getCurrentAttributeByType(AttackerAttribute.critDamage),
    monster.getCurrentAttributeByType(MonsterAttribute.resistCritDamage),
  )
}

export function checkFinalReduce(monster: VOMonster, damage: number): number {
  // `finalReduce` is a share and not a percent: 0.25 turns 100 into 75, -0.5 turns it into 150,
  // and 1 or more leaves 0.
  return damage * reductionFactor(monster.getCurrentAttributeByType(MonsterAttribute.finalReduce))
}

/** The factors of the skill's element and of the monster's shield. */
export function getTrainerElementDamage(
  given: number,
  attacker: VORole,
  monster: VOMonster,
  skill: CSVSkillTableData,
): number {
  let damage = PveSkillEffectControl.getInstance().check(
    attacker,
    monster,
    skill,
    EffectType.trainerDamage,
    given,
  )
  if (hasElement(skill)) {
    // Counted from fire as 0. The attributes of attacker and monster lie in this same order, so
    // one offset finds them all: 2 leads to attack 33 and bonus 39.
    const offset = skill.elementType - TypeElement.ELEMENT_TYPE_FIRE
    damage *= elementFactorOf(attacker, monster, offset)
    // Only ever raises the damage: 20 makes a factor of 1.2, while a negative value counts as 0.
    damage *= 1 + Math.max(monster.getCurrentAttributeByType(MonsterAttribute.elementTaken + offset) / 100, 0)
  }
  // Applies to skills without an element too, and only while the monster has a shield.
  return monster.shield > 0 ? damage * shieldFactorOf(attacker, monster, skill.elementType) : damage
}

function elementFactorOf(attacker: VORole, monster: VOMonster, offset: number): number {
  const effects = PveSkillEffectControl.getInstance()
  const attackType = AttackerAttribute.elementAttack + offset
  const resistType = MonsterAttribute.resistElement + offset
  let attack = attacker.getCurrentAttributeByType(attackType)
  // The attribute's number goes along as the extra argument, so an effect can tell which value it
  // is asked to change. `elementStrength` needs this, as it is also asked about shield break.
  attack = effects.checkByVORole(attacker, monster, EffectType.trainerElementAttack, attack, attackType)
  attack = effects.checkByVORole(attacker, monster, EffectType.elementStrength, attack, attackType)
  const bonus = attacker.getCurrentAttributeByType(AttackerAttribute.elementBonus + offset)
  const resistance = monster.getCurrentAttributeByType(resistType)
  // The bonus raises the attack before the resistance is taken off: 100 with a bonus of 50 against
  // 50 leaves 100, which doubles the damage.
  return elementFactor(
    attack,
    bonus,
    effects.checkByVORole(attacker, monster, EffectType.trainerWeakensResistance, resistance, resistType),
  )
}

function shieldFactorOf(attacker: VORole, monster: VOMonster, element: number): number {
  const effects = PveSkillEffectControl.getInstance()
  let shieldBreak = attacker.getCurrentAttributeByType(AttackerAttribute.shieldBreak)
  shieldBreak = effects.checkByVORole(attacker, monster, EffectType.trainerShieldBreak, shieldBreak, element)
  shieldBreak = effects.checkByVORole(
    attacker,
    monster,
    EffectType.elementStrength,
    shieldBreak,
    AttackerAttribute.shieldBreak,
  )
  // The reduction scales the whole factor, not just the bonus: a shield break of 50 with a bonus
  // of 50 gives 1.75, and a reduction of 25 makes that 1.3125. At 100 or more the hit does
  // nothing.
  return shieldFactor(
    shieldBreak,
    attacker.getCurrentAttributeByType(AttackerAttribute.shieldBreakBonus),
    monster.getCurrentAttributeByType(MonsterAttribute.shieldReduce),
  )
}
