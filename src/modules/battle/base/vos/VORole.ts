import type { IPoolObject } from '@/common/pool/IPoolObject'
import { CSVSkillEffectTableData } from '@/staticdata/skills'
import type { RandomSeed } from '@/utils/RandomSeed'

/** So many impacts show on one unit at a time. */
const MOST_HIT_EFFECTS = 3

/** Apart from the records, of which there are many kinds, so that whoever draws units makes nothing anew in a frame. */
export class Spot {
  x = 0
  y = 0
}

/** The record of a unit: who it is and where it stands. Records are pooled: keep the `gid` to know one again. */
export class VORole implements IPoolObject {
  gid = 0
  /** Of a copy: the id of the unit whose cool-downs it shares. */
  originalGid = 0
  campId = 0
  homeaway = 0
  roleType = 0
  readonly spot = new Spot()
  /** Radians: 0 faces right. Only looks may depend on it, as on `rotation`: engines differ in its last digit. */
  angle = 0
  rotation = 0
  /** The render begins the animation anew although its id is the same, and clears this. */
  isInvalidAnimationId = false
  /** The render keeps its own order, instead of following the path. */
  zOrderFix = false
  randomSeed: RandomSeed | undefined
  /** The effect rows that it carries, by their type. */
  readonly skillEffectMap = new Map<number, CSVSkillEffectTableData[]>()
  /** How much faster than usual its attack is shown. */
  skillSpeedPercent = 1
  /** Handed to a buff as its parameter. */
  voParam: VORole | undefined
  /** The one-time buffs that it has had. */
  readonly buffOneTimeVec: number[] = []

  private m_animationId = 0
  private m_hitEffects = 0
  private m_hurtTarget: VORole | undefined
  private m_hurtTargetGid = 0

  get x(): number {
    return this.spot.x
  }
  set x(value: number) {
    this.spot.x = value
  }

  get y(): number {
    return this.spot.y
  }
  set y(value: number) {
    this.spot.y = value
  }

  /** Whom it aims at; nobody, once that record has gone back to its pool. */
  get hurtTarget(): VORole | undefined {
    return this.m_hurtTarget?.gid === this.m_hurtTargetGid ? this.m_hurtTarget : undefined
  }
  set hurtTarget(target: VORole | undefined) {
    this.m_hurtTarget = target
    this.m_hurtTargetGid = target?.gid ?? 0
  }

  get animationId(): number {
    return this.m_animationId
  }
  set animationId(id: number) {
    this.m_animationId = this.inSkin(id)
  }

  /** The animation that the unit's skin shows in place of this one. */
  inSkin(animationId: number): number {
    return animationId
  }

  getTableDataAttributeByType(_type: number): number {
    return 0
  }

  getBaseAttributeByType(type: number): number {
    return this.getTableDataAttributeByType(type)
  }

  getCurrentAttributeByType(type: number): number {
    return this.getBaseAttributeByType(type)
  }

  /** Begins the map anew; subclasses add their rows. */
  setSkillEffectMap(): void {
    this.skillEffectMap.clear()
  }

  addEffectMapByID(effectId: number): void {
    const row = CSVSkillEffectTableData.getData(effectId)
    if (row) this.skillEffectMap.set(row.type, [...(this.skillEffectMap.get(row.type) ?? []), row])
  }

  getSkillEffectDataByType(type: number): CSVSkillEffectTableData | undefined {
    return this.skillEffectMap.get(type)?.[0]
  }

  /** Grants one more impact to be shown on it; `reduceHitEffct` gives that back. */
  isCanAddHitEffct(): boolean {
    if (this.m_hitEffects >= MOST_HIT_EFFECTS) return false
    this.m_hitEffects++
    return true
  }

  reduceHitEffct(): void {
    if (this.m_hitEffects) this.m_hitEffects--
  }

  /** Copies what all records have, but for the id: a copy is not in the battle. */
  clone(copy: VORole): void {
    copy.originalGid = this.gid || this.originalGid
    copy.campId = this.campId
    copy.homeaway = this.homeaway
    copy.roleType = this.roleType
    copy.x = this.x
    copy.y = this.y
    copy.angle = this.angle
    copy.randomSeed = this.randomSeed
    copy.hurtTarget = this.hurtTarget
    for (const [type, rows] of this.skillEffectMap) copy.skillEffectMap.set(type, rows)
  }

  resetToPool(): void {
    this.gid = this.originalGid = this.campId = this.homeaway = this.roleType = 0
    this.x = this.y = this.angle = this.rotation = 0
    this.m_animationId = this.m_hitEffects = 0
    this.isInvalidAnimationId = this.zOrderFix = false
    this.randomSeed = this.hurtTarget = this.voParam = undefined
    this.skillSpeedPercent = 1
    if (this.skillEffectMap.size) this.skillEffectMap.clear()
    this.buffOneTimeVec.length = 0
  }
}
