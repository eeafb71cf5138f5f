import type { IPoolObject } from '@/common/pool/IPoolObject'
import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { opposite } from '../kinds'
import { PveIDUtils } from '../PveIDUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'
import type { ISkillEffect } from './ISkillEffect'

const BossCamp = { other: 2, both: 3 } as const

/** The base of all effect classes. An object serves one trigger at a time; `Value` is what passes through it. */
export abstract class AbsSkillEffect<Value = unknown> implements ISkillEffect<Value>, IPoolObject {
  /** It may pay its camp energy. Of all others only kills and waves do. */
  static readonly givesEnergy: boolean = false

  /** The unit whose effect it is. It can be read also after it has left the board. */
  attackTarget: VORole | undefined
  hurtTarget: VORole | undefined
  /** Absent only for the effects that `checkUnreserved` asks. */
  skillData: CSVSkillEffectTableData | undefined
  /** The value as it came in. */
  data!: Value
  extData: unknown
  /** New at every trigger; 0 in the pool. */
  gid = 0
  type = 0
  camp = 0
  private readonly bossCampVec: number[] = []

  refresh(_elapsedMs: number): void {}

  update(
    source: VORole | undefined,
    target: VORole | undefined,
    row: CSVSkillEffectTableData | undefined,
  ): void {
    this.attackTarget = source
    this.hurtTarget = target
    this.skillData = row
    this.gid = PveIDUtils.getIDPveSkillEffectId()
  }

  isPoolBySource(role: VORole | undefined): boolean {
    const source = this.attackTarget
    if (!source || !role || this.skillData?.removeSourceRetain) return false
    return source.roleType === role.roleType && source.gid === role.gid
  }

  abstract check(): Value

  /** The camps on which the effect of a boss in this camp acts. The next call overwrites the list. */
  getBossSkillCampVec(camp: number): readonly number[] {
    const camps = this.bossCampVec
    const kind = this.skillData?.bossCampType
    const own = (this.attackTarget as VOMonster | undefined)?.struckCamp ?? camp
    camps.length = 0
    if (kind !== BossCamp.other) camps.push(own)
    if (kind === BossCamp.other || kind === BossCamp.both) camps.push(opposite(own))
    return camps
  }

  isAutoPool(): boolean {
    return true
  }

  /** It has begun something that isn't over. The scene for a player who comes back couldn't hold that, so it waits. */
  isPending(): boolean {
    return !this.isAutoPool()
  }

  resetToPool(): void {
    this.attackTarget = this.hurtTarget = this.skillData = this.extData = undefined
    this.data = undefined as Value
    this.gid = this.type = this.camp = this.bossCampVec.length = 0
  }
}
