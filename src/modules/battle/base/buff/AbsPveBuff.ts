import type { IPoolObject } from '@/common/pool/IPoolObject'
import type { StructSkillParam } from '@/staticdata/cells'
import { type CSVPveBuffData, CSVPveBuffGroup } from '@/staticdata/skills'
import type { ITick } from '../ITick'
import { RoleType } from '../kinds'
import { show } from '../seams/show'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import type { VORole } from '../vos/VORole'
import type { IPveBuffable } from './IPveBuffable'
import type { PveBuffControl } from './PveBuffControl'

/** The lifetime of a buff that stays until it is removed: the most that a message can tell. */
const ENDLESS_MS = 0x7fff_ffff

/** The `propertySourceType` by which the value is taken from the holder instead of the giver. */
const FROM_HOLDER = 2

/** A buff's value is being read from a unit's current attribute, which is made of buffs again. */
let isReading = false

/**
 * A buff on its holder. It lasts `workCount` periods of `workTime` and works at the end of each; with a `workCount`
 * below 0 or without a `workTime` it stays until it is removed. A class acts in `update` and undoes that in `undo`.
 */
export abstract class AbsPveBuff<Target extends IPveBuffable = IPveBuffable> implements ITick, IPoolObject {
  /** The role type of the only units that can hold it, where a class needs one. */
  static readonly holder: number | undefined = undefined

  /** Handed in, because a base class cannot import it. */
  store!: PveBuffControl
  /** 0 in the pool. */
  gid = 0
  buffId = 0
  type = 0
  data: VORole | undefined
  /** The giver. It can be read also after it has left the battle. */
  source: VORole | undefined
  /** It is being restored after a reconnect. */
  isRecovery = false
  target!: Target
  /** What is left of it, in milliseconds. */
  lifetime = 0
  csvPveBuffData!: CSVPveBuffData
  csvPveBuffGroupData: CSVPveBuffGroup | undefined

  protected workPeriod = 0
  protected passedInPeriod = 0
  /** Kept from its first reading on, where the row says so. */
  fixedValue: number | undefined

  update(target: Target, row: CSVPveBuffData): void {
    this.target = target
    this.csvPveBuffData = row
    this.csvPveBuffGroupData = CSVPveBuffGroup.getData(row.groupID)
    this.buffId = row.id
    this.type = row.type
    this.passedInPeriod = 0
    this.fixedValue = undefined
    this.workPeriod = Math.max(SkillParamStructUtils.getCurrentAttributeByType(row.workTime, this.source), 0)
    this.lifetime = this.isEndless ? ENDLESS_MS : this.workPeriod * (row.workCount || 1)
  }

  get isEndless(): boolean {
    return !this.workPeriod || this.csvPveBuffData.workCount < 0
  }

  refresh(elapsedMs: number): void {
    const { gid, workPeriod } = this
    this.passedInPeriod += Math.min(elapsedMs, this.lifetime)
    this.lifetime -= elapsedMs
    // Its work may kill the holder, and so end the buff.
    while (workPeriod && this.gid === gid && this.passedInPeriod >= workPeriod) {
      this.passedInPeriod -= workPeriod
      this.executeWork()
    }
  }

  /** It takes the place of another: a burn that is renewed faster than it works must still hurt. */
  takeOverBeat(former: AbsPveBuff): void {
    if (former.workPeriod === this.workPeriod) this.passedInPeriod = former.passedInPeriod
  }

  /** At the end of each period. */
  protected executeWork(): void {}

  /** When its holder, a monster, has been killed. */
  executeWorkCondition(): void {}

  /** Its value, in the unit in which its readers count. */
  getSourceAttribute(): number {
    if (!this.csvPveBuffData.propertySourceFix) return this.readValue()
    this.fixedValue ??= this.readValue()
    return this.fixedValue
  }

  protected readValue(): number {
    const row = this.csvPveBuffData
    const role = row.propertySourceType === FROM_HOLDER ? this.target.voRole : this.source
    const isOfMonster =
      role?.roleType === RoleType.monster && SkillParamStructUtils.isCorrect(row.propertySourceMonster)
    return this.worth(isOfMonster ? row.propertySourceMonster : row.propertySourceTower, role)
  }

  protected worth(param: Readonly<StructSkillParam>, role: VORole | undefined): number {
    if (!SkillParamStructUtils.isCorrect(param)) return 0
    const attribute = role && param.paramMult ? this.attributeOf(role, param.paramAttribute) : 0
    return attribute * param.paramMult + param.paramAbs
  }

  /** The current attribute. Buffs that feed each other would be read without end: the inner one gets the base. */
  protected attributeOf(role: VORole, type: number): number {
    if (isReading) return role.getBaseAttributeByType(type)
    isReading = true
    try {
      return role.getCurrentAttributeByType(type)
    } finally {
      isReading = false
    }
  }

  /** The skeleton that its giver's skin shows in place of this one. */
  inGiversSkin(boneId: number): number {
    return this.source?.roleType === RoleType.tower ? this.source.inSkin(boneId) : boneId
  }

  /** Marks a holder that cannot get this buff again. */
  protected showOneTimeEffect(boneId = this.csvPveBuffData.oneTimeEffect): void {
    if (this.csvPveBuffData.oneTime && boneId) show.oneTimeEffect(this.target.voRole, boneId)
  }

  /** It leaves, for whatever reason, and is out of the store already. */
  protected undo(): void {}

  resetToPool(): void {
    this.gid = 0
    this.undo()
    this.clear()
  }

  /** Without undoing anything. */
  clear(): void {
    this.gid = this.lifetime = 0
    this.data = this.source = undefined
    this.isRecovery = false
  }
}
