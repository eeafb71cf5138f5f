import { CSVPveBuffData, type CSVSkillTableData } from '@/staticdata/skills'
import { DistanceUtils } from '@/utils/DistanceUtils'
import type { XY } from '@/utils/PointCheat'
import { PveBuffControl } from '../buff/PveBuffControl'
import { chance } from '../chance'
import { MonsterState } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { MonsterType } from '../monster/monsterKinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { StatePVEPlayBoss } from '../state/StatePVEPlayBoss'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'

/** The `typeFindEnemy` of a skill. */
export const FindEnemy = { front: 1, mostHp: 2, random: 3, withoutBuff: 4, threat: 5 } as const

const ANY_CAMP = -1
/** So many times its radius a trap reaches across to a path beside its own. */
const SIDE_BY_SIDE = 2

/** A buff's id, or a skill whose hits give the buff. */
type Buff = number | CSVSkillTableData | undefined
/** Of the row of a trap or a roller. */
type Reach = { readonly radius: number }
type Dice = { randomMinMaxInt(min: number, max: number): number }

/** By rising id. */
const all = (): readonly BOMonster[] => PveMonsterControl.getInstance().getBOMonstersDic().list

function isCandidate(bo: BOMonster, camp: number): boolean {
  const monster = bo.voRole
  return (
    monster.hp > 0 && bo.stateType !== MonsterState.born && (camp === ANY_CAMP || monster.isEqualCamp(camp))
  )
}

/** Of two that are abreast, the one with the lower id comes first. */
const frontFirst = (camp: number): BOMonster[] =>
  all()
    .filter(bo => isCandidate(bo, camp))
    .sort((a, b) => b.voRole.curMoveDistance - a.voRole.curMoveDistance)

/** Takes up to so many out of the list, with one draw for each. */
function drawFrom(monsters: BOMonster[], count: number, dice: Dice): BOMonster[] {
  const drawn: BOMonster[] = []
  while (drawn.length < count && monsters.length)
    drawn.push(...monsters.splice(dice.randomMinMaxInt(0, monsters.length - 1), 1))
  return drawn
}

/** Whom a skill aims at. Candidates are the living monsters on a camp's path that are done being born. */
export class FindTargetUtils {
  /** By the `FindEnemy` of a skill. While a boss enters, nobody is aimed at. */
  static getMonsterByType(kind: number, role: VORole, buff?: Buff): BOMonster | undefined {
    if (StatePVEPlayBoss.bossEnterIng) return undefined
    switch (kind) {
      case FindEnemy.front:
        return FindTargetUtils.skillFindMonsterMinDistance(role.campId)
      case FindEnemy.mostHp:
        return FindTargetUtils.skillFindMonsterByBlood(role.campId)
      case FindEnemy.random:
        return FindTargetUtils.skillFindMonsterRandom(role)
      case FindEnemy.withoutBuff:
        return FindTargetUtils.skillFindMonsterMinDistanceAndNobuff(role.campId, buff)
      case FindEnemy.threat:
        return FindTargetUtils.skillFindMonsterMinDistanceAndThreat(role.campId)
      default:
        return undefined
    }
  }

  /** The foremost; of two that are abreast, the one with the higher id. */
  static skillFindMonsterMinDistance(camp: number): BOMonster | undefined {
    const monsters = all()
    let best: BOMonster | undefined
    let distance = 0
    for (let i = 0; i < monsters.length; i++) {
      const bo = monsters[i]
      if (bo.voRole.curMoveDistance < distance || !isCandidate(bo, camp) || !bo.isCanBeAttacked) continue
      best = bo
      distance = bo.voRole.curMoveDistance
    }
    return best
  }

  /** The one with the most hit points; of equal ones, the one with the lower id. */
  static skillFindMonsterByBlood(camp: number): BOMonster | undefined {
    const monsters = all()
    let best: BOMonster | undefined
    let hp = 0
    for (let i = 0; i < monsters.length; i++) {
      const bo = monsters[i]
      if (bo.voRole.hp <= hp || !isCandidate(bo, camp) || !bo.isCanBeAttacked) continue
      best = bo
      hp = bo.voRole.hp
    }
    return best
  }

  /** Any living one, even one that is being born. Without monsters nothing is drawn. */
  static skillFindMonsterRandom(role: VORole): BOMonster | undefined {
    const monsters = PveMonsterControl.getInstance().getMonsterNumVector(role.campId)
    if (!monsters.length) return undefined
    return monsters[(role.randomSeed ?? chance).randomMinMaxInt(0, monsters.length - 1)]
  }

  /** The foremost that has no buff of that buff's type; if all have one, the foremost. */
  static skillFindMonsterMinDistanceAndNobuff(camp: number, buff: Buff): BOMonster | undefined {
    const id = typeof buff === 'object' ? buff.buffsInitHurt[0]?.id : buff
    const row = id ? CSVPveBuffData.getData(id) : undefined
    if (!row) return undefined
    const buffs = PveBuffControl.getInstance()
    const monsters = all()
    let front: BOMonster | undefined
    let free: BOMonster | undefined
    for (let i = 0; i < monsters.length; i++) {
      const bo = monsters[i]
      const distance = bo.voRole.curMoveDistance
      if ((free && distance <= free.voRole.curMoveDistance) || !isCandidate(bo, camp)) continue
      if (!front || distance > front.voRole.curMoveDistance) front = bo
      if (bo.isCanBeAttacked && !buffs.checkRoleBuff(row.type, bo)) free = bo
    }
    return free ?? front
  }

  /** The greatest threat; of equal ones the foremost. Never one below 0. */
  static skillFindMonsterMinDistanceAndThreat(camp: number): BOMonster | undefined {
    const monsters = all()
    let best: BOMonster | undefined
    let threat = 0
    let distance = 0
    for (let i = 0; i < monsters.length; i++) {
      const bo = monsters[i]
      const { csvMonsterData: row, curMoveDistance } = bo.voRole
      const isBetter = row.threat > threat || (row.threat === threat && curMoveDistance >= distance)
      if (!isBetter || !isCandidate(bo, camp) || !bo.isCanBeAttacked) continue
      best = bo
      threat = row.threat
      distance = curMoveDistance
    }
    return best
  }

  /** The first, second, … from the front; camp -1: of both paths. `isWrapping`: too high an index begins anew. */
  static skillFindMonsterMinDistanceByIndex(
    camp: number,
    index: number,
    isWrapping = false,
  ): BOMonster | undefined {
    const monsters = frontFirst(camp)
    const place = isWrapping && index > monsters.length ? index % monsters.length || 1 : index
    return monsters[place - 1]
  }

  /** The foremost, and others that the hero's own generator draws. */
  static gunTowerSkillFindMonster(tower: VORole, count: number): BOMonster[] {
    const [front, ...others] = frontFirst(tower.campId)
    return front && count > 0 ? [front, ...drawFrom(others, count - 1, tower.randomSeed ?? chance)] : []
  }

  /** Of both paths, drawn by this client alone. */
  static duelTowerSkillFindMonster(count: number): BOMonster[] {
    const monsters = all().filter(bo => isCandidate(bo, ANY_CAMP))
    return drawFrom(monsters, count, chance)
  }

  /** The nearest living one in range, of any path and state. */
  static getMonsterByNpc(range: number, x: number, y: number): BOMonster | undefined {
    let best: BOMonster | undefined
    let least = Number.POSITIVE_INFINITY
    for (const bo of all()) {
      const squared = DistanceUtils.getVORole_XYDistanceX2(bo.voRole, x, y)
      if (bo.voRole.hp <= 0 || squared > range * range || squared >= least) continue
      best = bo
      least = squared
    }
    return best
  }

  static readonly getMonsterByBullet = FindTargetUtils.getMonsterByNpc

  /**
   * For what lies on the path, as traps and rollers do: the first that is nearer to it than the radius. With its
   * `place`, monsters on a partner's path count only where the two paths run side by side. A guild's boss is on both.
   */
  static skillFindMonsterInRangeMinDistance(
    distance: number,
    radius: number,
    camp: number,
    place?: XY,
  ): BOMonster | undefined {
    const monsters = all()
    for (let i = 0; i < monsters.length; i++) {
      const bo = monsters[i]
      const { voRole: monster } = bo
      if (Math.abs(distance - monster.curMoveDistance) >= radius || !isCandidate(bo, camp)) continue
      const isOnOwnPath = monster.campId === camp || monster.csvMonsterData.type === MonsterType.unionBoss
      if (!place || isOnOwnPath) return bo
      if (DistanceUtils.checkIsRangeByVORole_XY(monster, place.x, place.y, SIDE_BY_SIDE * radius)) return bo
    }
    return undefined
  }

  static skillFindMonsterInRangeMinDistanceByVOTrap(
    { curDistance, csvTrapData }: { curDistance: number; csvTrapData: Reach },
    camp: number,
  ): BOMonster | undefined {
    return FindTargetUtils.skillFindMonsterInRangeMinDistance(curDistance, csvTrapData.radius, camp)
  }

  static skillFindMonsterInRangeMinDistanceByVORoller(
    { curDistance, csvRollerData }: { curDistance: number; csvRollerData: Reach },
    camp: number,
  ): BOMonster | undefined {
    return FindTargetUtils.skillFindMonsterInRangeMinDistance(curDistance, csvRollerData.radius, camp)
  }

  /** The living one, of any path and state, with the most threat around it. */
  static skillFindMonster2(): BOMonster | undefined {
    let best: BOMonster | undefined
    let most = 0
    for (const bo of all()) {
      const monster = bo.voRole
      const hate =
        monster.hp > 0 ? FindTargetUtils.getHateByRange(monster, monster.csvMonsterData.patrolRange) : 0
      if (hate <= most) continue
      best = bo
      most = hate
    }
    return best
  }

  /** The threat of all in range, its own and that of the fallen included. */
  static getHateByRange(monster: VOMonster, range: number): number {
    let hate = 0
    for (const { voRole: other } of all())
      if (DistanceUtils.checkIsRangeByVORole_VORole(monster, other, range))
        hate += other.csvMonsterData.threat
    return hate
  }

  /** Squared distances, summed: from the role to one point, and from that point to each later one. */
  static getDistanceByAllMovePoints(points: readonly XY[], index: number, role: XY): number {
    const squared = DistanceUtils.getVORole_PointCheatDistanceX2
    const start = points[index]
    return points.slice(index + 1).reduce((sum, point) => sum + squared(start, point), squared(role, start))
  }
}
