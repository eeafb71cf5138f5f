/*
 * Turns one hit of a tower's skill into a whole number of damage by passing a running value
 * through a fixed chain of steps. It starts from the skill's own damage and the hooks before the
 * critical roll, multiplies for a critical hit, takes off the monster's reduction, then adds later
 * hooks, equipment and a last row of corrections. Several effect checks are called only for what
 * they set off, and their results are dropped. A second call for the same hit would therefore set
 * them off again and count its damage twice on the tower.
 */
import type { CSVSkillTableData } from '@/staticdata/skills'
import { MonsterAttribute } from '../monster/monsterKinds'
import { PveRuneControl } from '../rune/PveRuneControl'
import { extras } from '../seams/extras'
import { show } from '../seams/show'
import { type AmountType, EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import type { VOMonster } from '../vos/VOMonster'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import {
  chackMonsterHitNumDamage,
  chackTowerFinalDamage,
  chackTowerKillMonster,
  checkDamageTaken,
  checkPlayerSkillDamageChange,
  checkTowerDamageChange,
  checkTowerDamageChangeByAttribute,
  checkTowerFixDamage,
  critDamageChangeAttackFixe,
} from './buffSteps'
import { reductionFactor } from './formulas'
import {
  AFTER_CRITICAL,
  AFTER_PLAYER_SKILL,
  BEFORE_CRITICAL,
  CRITICAL_RATE,
  JUST_BEFORE_CRITICAL,
  through,
} from './hooks'
import {
  AttackerAttribute,
  checkFinalReduce,
  criticalFactorOf,
  dealsDamage,
  getTrainerElementDamage,
  HitStyle,
  hasElement,
  rollCritical,
  skillDamageOf,
} from './steps'

/** The attribute of equipment that counts in every mode, in ten-thousandths. */
const EQUIPMENT = 22
/** The one to which the player's strength outside the battle adds. */
const OUT_OF_FIGHT = 21

/** The attributes that count in roguelike battles, in percent, with the effects that add to each. */
const ROGUELIKE_EQUIPMENT: readonly (readonly [attribute: number, effects: readonly AmountType[]])[] = [
  [OUT_OF_FIGHT, []],
  [23, [EffectType.spareEquipDamage1, EffectType.spareEquipDamage2]],
  [24, [EffectType.spareEquipDamage3]],
  [25, [EffectType.spareEquipDamage4]],
  [26, []],
  [27, []],
  [28, [EffectType.spareEquipDamage5]],
]

/** The damage of one hit of a hero, which is also shown. Every step sees what those before it have left. */
export function caculatTowerSkillHurtMonster(
  tower: VOTower,
  monster: VOMonster,
  skill: CSVSkillTableData,
  extData?: unknown,
): number {
  // A skill without damage leaves here with 1, before the critical roll, the effects and the hurt
  // number.
  if (!dealsDamage(skill)) return 1
  const effects = PveSkillEffectControl.getInstance()
  let damage = getTowerSkillHurt(tower, monster, skill)

  // The hooks change the rate first, then the roll is made, and `critDecision` can still turn its
  // outcome either way. The monster stands in both places of that call, so the tower is not passed
  // to it.
  const rolled = rollCritical(checkSkillCritrate(tower, monster, skill), monster)
  const isCritical = effects.checkByVORole(monster, monster, EffectType.critDecision, rolled)
  if (isCritical) {
    damage *= criticalFactorOf(tower, monster)
    // Both calls run on critical hits only. Their results are dropped, so this hit keeps the
    // damage just multiplied.
    PveRuneControl.getInstance().checkRuneSkill(EffectType.runeAtCritical, tower.campId, undefined)
    effects.checkOnceByVORole(tower, monster, EffectType.buffAtCritical, false)
  }

  damage = checkMonsterReduce(monster, skill, damage)
  damage = checkSkillEffectHurtCriticalLater(tower, monster, skill, damage, extData)
  // `usual` keeps the amount from before `randomDamage`, because the style below depends on
  // whether that effect changed it.
  const usual = checkRouguelikeEquipCritHp(tower, monster, damage)
  damage = effects.checkOnceByVORole(tower, monster, EffectType.randomDamage, usual)
  // Styles add up: a critical hit whose amount was changed gets `critical` plus `special`. The
  // steps below still change the number but no longer the style.
  const style = (isCritical ? HitStyle.critical : HitStyle.plain) + (damage === usual ? 0 : HitStyle.special)

  damage = getTrainerElementDamage(damage, tower, monster, skill)
  damage = effects.checkHurtHpDamage(tower, monster, damage)
  damage = checkFinalReduce(monster, damage)
  damage = checkTowerDamageChange(tower, monster, skill, damage)
  damage = extras.damageByFightPower(tower, monster, damage)
  damage = checkPlayerSkillDamageChange(tower, damage)
  damage = extras.mythicPlusDamage(tower.campId, damage)
  damage = checkTowerFixDamage(tower, damage)
  damage = chackMonsterHitNumDamage(monster, damage)
  damage = chackTowerFinalDamage(tower, damage)
  // Rounding down comes once, after the last step, so fractions survive the whole chain, and the
  // number shown equals the one returned.
  damage = Math.floor(chackTowerKillMonster(tower, monster, damage))
  show.addHurtWord(monster, tower.m_voItemHero.id)
  show.addHurtNumber(monster, damage, style)
  return damage
}

/** The damage before the critical roll. */
function getTowerSkillHurt(tower: VOTower, monster: VOMonster, skill: CSVSkillTableData): number {
  const effects = PveSkillEffectControl.getInstance()
  // The skill's damage goes through this change before any other step, so all additions and hooks
  // below build on the changed amount.
  let damage = critDamageChangeAttackFixe(skillDamageOf(skill, tower), tower, monster, skill)
  damage = checkTowerDamageChangeByAttribute(tower, damage)
  // The effects start from 0 and their result is added, so they can't replace the damage gathered
  // so far.
  damage += effects.checkByVORole(tower, monster, EffectType.attributeAsDamage, 0)
  damage = through(BEFORE_CRITICAL, tower, monster, skill, damage)
  // Called for what it sets off, between the two groups of hooks: the second group runs after it,
  // the first before.
  effects.checkByVORole(tower, monster, EffectType.equipBuffTarget, false)
  damage = through(JUST_BEFORE_CRITICAL, tower, monster, skill, damage)
  // A negative amount stops at 0 here, so the critical factor can't enlarge a negative hit.
  damage = Math.max(effects.checkBingo(tower, monster, damage), 0)
  effects.checkByVORole(tower, monster, EffectType.freeze, false)
  // The tower is told the amount before the critical factor, the monster's reduction and the
  // rounding, so it can differ from the number shown.
  tower.addDamage(damage)
  return damage
}

function checkSkillCritrate(tower: VOTower, monster: VOMonster, skill: CSVSkillTableData): number {
  return through(
    CRITICAL_RATE,
    tower,
    monster,
    skill,
    tower.getCurrentAttributeByType(AttackerAttribute.critRate),
  )
}

/** A skill with an element is magic; any other is physical. */
function checkMonsterReduce(monster: VOMonster, skill: CSVSkillTableData, damage: number): number {
  const attribute = hasElement(skill) ? MonsterAttribute.magicReduce : MonsterAttribute.physicalReduce
  // The attribute becomes a factor instead of being subtracted, so the reduction is in proportion
  // to the hit.
  return damage * reductionFactor(monster.getCurrentAttributeByType(attribute))
}

function checkSkillEffectHurtCriticalLater(
  tower: VOTower,
  monster: VOMonster,
  skill: CSVSkillTableData,
  given: number,
  extData: unknown,
): number {
  const effects = PveSkillEffectControl.getInstance()
  // Only this first group of hooks receives `extData`. The group after the player skill step runs
  // without it.
  let damage = through(AFTER_CRITICAL, tower, monster, skill, given, extData)
  damage = extras.playerSkillDamage(tower, damage)
  damage = through(AFTER_PLAYER_SKILL, tower, monster, skill, damage)
  damage = checkDamageTaken(monster, damage)
  const deck = VOPveControl.getInstance().getBattleHeroList(tower.campId)
  // Every hero in the camp's deck may change the hit, not just the one that strikes. Each starts
  // from what the hero before left, so their shares compound and the order of the deck can matter.
  for (let i = 0; i < deck.length; i++) {
    if (!deck[i].skillEffectMapGroup.size) continue
    damage = effects.checkByVOBattleHero(
      tower,
      monster,
      deck[i],
      EffectType.damageRateByReleases,
      damage,
      deck[i],
    )
    damage = effects.checkByVOBattleHero(tower, monster, deck[i], EffectType.spareDeckDamage, damage, deck[i])
  }
  return damage
}

function checkRouguelikeEquipCritHp(tower: VOTower, monster: VOMonster, given: number): number {
  // In ten-thousandths: a hit of 2000 with a value of 500 gains 2000 * 500 / 10000 = 100 and
  // becomes 2100.
  let damage = given + (given * tower.getCurrentAttributeByType(EQUIPMENT)) / 10000
  if (!VOPveControl.getInstance().isRoguelikeMod()) return damage
  // Within one row the attribute and its effects are summed, but the rows compound. With 10
  // percent in one row and 20 in the next, 2100 becomes 2310 and then 2772, not 2730.
  for (const [attribute, types] of ROGUELIKE_EQUIPMENT) {
    let percent = tower.getCurrentAttributeByType(attribute)
    if (attribute === OUT_OF_FIGHT) percent += extras.outOfFightDamagePercent()
    for (const type of types)
      percent += PveSkillEffectControl.getInstance().checkOnceByVORole(tower, monster, type, 0)
    damage += (damage * percent) / 100
  }
  return damage
}
