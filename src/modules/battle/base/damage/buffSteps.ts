/*
 * Changes a damage number step by step according to the buffs on the hero that hits or on the
 * monster that is hit. Each exported step takes the damage so far and returns the new one, so a
 * caller can chain them, and the order matters because some multiply, some replace and some cap.
 * Buffs are looked up afresh by `gid` for each step. A step that finds no buff of its type adds
 * nothing of its own.
 */
import type { CSVSkillTableData } from '@/staticdata/skills'
import type { AbsPveBuff } from '../buff/AbsPveBuff'
import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { MonsterAttribute } from '../monster/monsterKinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { PveTowerControl } from '../tower/PveTowerControl'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import { isTower } from '../vos/roleKinds'
import type { VOMonster } from '../vos/VOMonster'
import type { VOTower } from '../vos/VOTower'
import { criticalAttackLoss, damageChangeFactor } from './formulas'
import { DAMAGE_SHARE, through } from './hooks'
import { AttackerAttribute } from './steps'

// The steps of a hero's hit that read buffs, the hero's or the monster's.

/** The types of the buffs whose values multiply the damage: those of heroes, and those of player skills. */
const FACTORS = [BuffType.damageChange, BuffType.loveDamage, BuffType.otherDamage] as const
const PLAYER_SKILL_FACTORS = [BuffType.playerSkillDamage, BuffType.otherPlayerSkillDamage] as const

/** A hero that has left the board has none. */
const onTower = (tower: VOTower, type: number): readonly AbsPveBuff[] =>
  PveBuffControl.getInstance().getTypeBuffArray(PveTowerControl.getInstance().getTowerByGid(tower.gid), type)

const onMonster = (monster: VOMonster, type: number): readonly AbsPveBuff[] =>
  PveBuffControl.getInstance().getTypeBuffArray(
    PveMonsterControl.getInstance().getMonsterByGid(monster.gid),
    type,
  )

/**
 * A buff's row can name heroes by id for whom it has no effect.
 */
const worksFor = (buff: AbsPveBuff, tower: VOTower): boolean =>
  !buff.csvPveBuffData.invalidHeros.includes(tower.m_voItemHero.id)

/** Each buff adds its percent to what those before it have left. */
function raisedBy(buffs: readonly AbsPveBuff[], given: number): number {
  // Percents compound and are not summed: buffs of 10 and 20 turn 100 into 132, not 130.
  let damage = given
  for (let i = 0; i < buffs.length; i++) damage *= 1 + buffs[i].getSourceAttribute() / 100
  return damage
}

/** Attack that buffs draw from critical damage counts less against a monster that resists critical damage. */
export function critDamageChangeAttackFixe(
  given: number,
  tower: VOTower,
  monster: VOMonster,
  skill: CSVSkillTableData,
): number {
  // Without resistance nothing is lost, so the buffs need not be read.
  if (monster.resistCritDamage <= 0) return given
  let damage = given
  for (const { csvPveBuffData: row } of onTower(tower, BuffType.attackPercent)) {
    const { paramAttribute, paramMult } = row.propertySourceTower
    if (paramAttribute !== AttackerAttribute.critDamage) continue
    const critDamage = tower.getCurrentAttributeByType(AttackerAttribute.critDamage)
    const loss = criticalAttackLoss(critDamage, monster.resistCritDamage, paramMult, row.paramInt)
    // The loss is a share of base attack, scaled as the skill scales attack. With 300 critical
    // damage, a resistance of 100, a `paramMult` of 0.5 and no cap the loss is 0.5; a base attack
    // of 1000 and a skill multiplier of 2 then take off 1000.
    damage -=
      tower.getBaseAttributeByType(AttackerAttribute.attack) * loss * (skill.skillDamage.paramMult || 0)
  }
  // The reduction never leaves zero or less; such a hit still does 1.
  return damage > 0 ? damage : 1
}

/** Only the first such buff counts, and only from a hero. */
export function checkTowerDamageChangeByAttribute(tower: VOTower, damage: number): number {
  const buff = onTower(tower, BuffType.moreDamagePercent).at(0)
  if (!buff || !isTower(buff.source) || !worksFor(buff, tower)) return damage
  // Reckoned from the hero that gave the buff, not from the one that hits. A result of 25 turns
  // 100 into 125.
  const percent = SkillParamStructUtils.getCurrentAttributeByType(
    buff.csvPveBuffData.paramStruct,
    buff.source,
  )
  return damage + (damage * percent) / 100
}

export function checkDamageTaken(monster: VOMonster, damage: number): number {
  return raisedBy(onMonster(monster, BuffType.damageTaken), damage)
}

export function checkTowerDamageChange(
  tower: VOTower,
  monster: VOMonster,
  skill: CSVSkillTableData,
  given: number,
): number {
  let damage = given
  for (let i = 0; i < FACTORS.length; i++) {
    const buffs = onTower(tower, FACTORS[i])
    // These values are plain factors, not percents: 1.5 is half as much again.
    for (let j = 0; j < buffs.length; j++)
      if (worksFor(buffs[j], tower)) damage *= buffs[j].getSourceAttribute()
  }
  const share = through(DAMAGE_SHARE, tower, monster, skill, damageShareOf(tower, monster))
  // The factors above still count; only the share is left out. The hooks have been called by now,
  // so moving this check up would also skip those calls.
  if (skill.ignoreRuneDamageChange) return damage
  return (
    damage * damageChangeFactor(share, monster.getCurrentAttributeByType(MonsterAttribute.resistDamageChange))
  )
}

/**
 * Adds up shares of 1, so the parts in percent are divided by 100 and the others are taken as they
 * are. An attribute of 0.2, a percent attribute of 30 and a `damageShare` buff of 10 make 0.6,
 * which is a factor of 1.6 without resistance.
 */
function damageShareOf(tower: VOTower, monster: VOMonster): number {
  let share = tower.getCurrentAttributeByType(AttackerAttribute.damageChange)
  share += tower.getCurrentAttributeByType(AttackerAttribute.damageChangePercent) / 100
  const byType = onTower(tower, BuffType.damageShareByMonsterType)
  for (let i = 0; i < byType.length; i++)
    if (byType[i].csvPveBuffData.paramVecInt.includes(monster.csvMonsterData.type))
      share += byType[i].getSourceAttribute()
  const always = onTower(tower, BuffType.damageShare)
  for (let i = 0; i < always.length; i++) share += always[i].getSourceAttribute() / 100
  return share
}

export function checkPlayerSkillDamageChange(tower: VOTower, given: number): number {
  let damage = given
  for (let i = 0; i < PLAYER_SKILL_FACTORS.length; i++) {
    const buffs = onTower(tower, PLAYER_SKILL_FACTORS[i])
    for (let j = 0; j < buffs.length; j++) damage *= buffs[j].getSourceAttribute()
  }
  return damage
}

/**
 * Replaces the damage outright, so whatever was reckoned before is lost. A fixed value of 0 counts
 * too; only a missing buff keeps the given damage.
 */
export function checkTowerFixDamage(tower: VOTower, damage: number): number {
  return onTower(tower, BuffType.fixedDamage).at(0)?.getSourceAttribute() ?? damage
}

export function chackMonsterHitNumDamage(monster: VOMonster, damage: number): number {
  const weakHits = onMonster(monster, BuffType.firstHitsWeak).at(0)?.csvPveBuffData.paramInt ?? 0
  // With a `paramInt` of 3, hits at a `hitNums` of 0, 1 and 2 do at most 1. A damage already below
  // 1 is not raised.
  return monster.hitNums < weakHits ? Math.min(damage, 1) : damage
}

export function chackTowerFinalDamage(tower: VOTower, damage: number): number {
  return raisedBy(onTower(tower, BuffType.finalDamagePercent), damage)
}

/**
 * Raises a hit to a kill when the monster's hit points are under the buff's percent. Shielded
 * monsters and bosses are exempt.
 */
export function chackTowerKillMonster(tower: VOTower, monster: VOMonster, damage: number): number {
  const buff = onTower(tower, BuffType.finishOff).at(0)
  if (!buff || monster.shield > 0 || PveMonsterControl.getInstance().isBossType(monster.csvMonsterData.type))
    return damage
  // Strictly less: at 20 percent, 19 of 100 hit points qualify and 20 do not. Both sides are
  // multiplied out, so nothing is divided.
  const isWeak = monster.hp * 100 < monster.hp_max * buff.getSourceAttribute()
  // Rounded up so that a fraction cannot survive: 10.4 hit points need 11. A stronger hit keeps
  // its own damage.
  return isWeak ? Math.max(damage, Math.ceil(monster.hp)) : damage
}
