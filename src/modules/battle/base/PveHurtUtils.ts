import type { CSVSkillTableData } from '@/staticdata/skills'
import { DistanceUtils } from '@/utils/DistanceUtils'
import type { XY } from '@/utils/PointCheat'
import { PolygonUtils } from '@/utils/PolygonUtils'
import { BuffType } from './buff/buffTypes'
import { PveBuffControl } from './buff/PveBuffControl'
import { PveBuffUtils } from './buff/PveBuffUtils'
import type { BOBullet } from './bullet/BOBullet'
import { caculatTowerSkillHurtMonster } from './damage/towerDamage'
import { caculatTrainerSkillHurtMonster } from './damage/trainerDamage'
import { RoleType } from './kinds'
import type { BOMonster } from './monster/BOMonster'
import { PveMonsterControl } from './monster/PveMonsterControl'
import { HEIGHT } from './rules'
import { extras } from './seams/extras'
import { StatePVEPlayBoss } from './state/StatePVEPlayBoss'
import { SkillParamStructUtils } from './utils/SkillParamStructUtils'
import { isTower } from './vos/roleKinds'
import type { VORole } from './vos/VORole'
import type { VORoleBullet } from './vos/VORoleBullet'

/** The `damageType` of a skill that hits a strip. */
const RECTANGLE = 2
/** The kinds of a hero's attack records. */
const Attack = { single: 1, area: 2 } as const

/** Turns the hit of a bullet into lost hit points. The steps of the damage stand in `damage/`. */
export class PveHurtUtils {
  /**
   * One hit, where the bullet is now: around it if its skill has a range or a strip, else on its target. Whoever is
   * no hero, a player's skill too, is reckoned as a trainer. `holder` gets the buffs that are meant for the bullet.
   */
  static hurtByBullet(bullet: VORoleBullet, holder?: BOBullet): void {
    const { csvSkillData: skill, attackTarget: attacker } = bullet
    const radius = SkillParamStructUtils.getCurrentAttributeByType(skill.damageRange, attacker)
    if (radius > 0 || skill.damageType === RECTANGLE) hurtArea(bullet, radius, holder)
    else hurtTarget(bullet, holder)
  }

  /** With corners, these alone decide. */
  static isInDamageRange(
    monster: XY,
    x: number,
    y: number,
    radius: number,
    corners?: readonly XY[],
  ): boolean {
    if (corners) return PolygonUtils.InsidePolygon4(corners, corners.length, monster.x, monster.y)
    return DistanceUtils.checkIsRangeByVORole_XY(monster, x, y, radius)
  }
}

function hurtTarget(bullet: VORoleBullet, holder: BOBullet | undefined): void {
  const target = bullet.hurtTarget
  if (target?.roleType !== RoleType.monster) return
  const bo = PveMonsterControl.getInstance().getMonsterByGid(target.gid)
  if (!bo?.isCanBeAttacked || isUntouchable(bo)) return
  countAttack(bullet, Attack.single)
  hurt(bullet, bo)
  if (bo.voRole.hp > 0) addBuffs(bullet, holder, bo.voRole)
  bo.onHurt()
}

/** Reaches one monster more than `maxDamageCount`, by rising id; also those that are being born. */
function hurtArea(bullet: VORoleBullet, radius: number, holder: BOBullet | undefined): void {
  countAttack(bullet, Attack.area)
  if (StatePVEPlayBoss.bossEnterIng) return
  const skill = bullet.csvSkillData
  const { x } = bullet
  // Monsters stand with their feet on the map, and a bullet strikes them higher up.
  const y = bullet.hurtTarget?.roleType === RoleType.point ? bullet.y : bullet.y + HEIGHT.hit
  const corners = skill.damageType === RECTANGLE ? stripOf(skill, bullet.attackTarget, x, y) : undefined
  const monsters = PveMonsterControl.getInstance().getBOMonstersDic().list
  extras.outlineArea(x, y, radius, corners)
  let count = 0
  for (let i = 0; i < monsters.length && count <= skill.maxDamageCount; i++) {
    const bo = monsters[i]
    const monster = bo.voRole
    if (!monster.isEqualCamp(bullet.campId) || !PveHurtUtils.isInDamageRange(monster, x, y, radius, corners))
      continue
    if (!bo.isAlive || isUntouchable(bo)) continue
    hurt(bullet, bo)
    addBuffs(bullet, holder, monster)
    bo.onHurt()
    count++
  }
}

/** It runs on the way that the attacker faces. That is taken from the places, for engines differ in their angles. */
function stripOf({ damageRectRange: size }: CSVSkillTableData, attacker: VORole, x: number, y: number): XY[] {
  return PolygonUtils.getPointsFromDirection(x, y, x - attacker.x, y - attacker.y, size.width, size.height)
}

function isUntouchable(bo: BOMonster): boolean {
  return bo.voRole.hp <= 0 || !!PveBuffControl.getInstance().checkRoleBuff(BuffType.untouchable, bo)
}

function countAttack({ attackTarget: attacker, hurtTarget: target }: VORoleBullet, kind: number): void {
  if (!isTower(attacker)) return
  if (target) attacker.recordAttackTarget(target, kind)
  attacker.m_energy_num++
}

function hurt(bullet: VORoleBullet, { voRole: monster }: BOMonster): void {
  const { csvSkillData: skill, attackTarget: attacker } = bullet
  const tower = isTower(attacker) ? attacker : undefined
  const damage = tower
    ? caculatTowerSkillHurtMonster(tower, monster, skill, bullet.extData)
    : caculatTrainerSkillHurtMonster(attacker, monster, skill)
  monster.hitNums++
  monster.reduceHp(damage, attacker.campId, tower)
}

function addBuffs(bullet: VORoleBullet, holder: BOBullet | undefined, monster: VORole): void {
  PveBuffUtils.addBuffs(bullet.csvSkillData.buffsInitHurt, holder, bullet.attackTarget, monster)
}
