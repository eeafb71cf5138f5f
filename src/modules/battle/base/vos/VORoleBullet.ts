import type { CSVSkillTableData } from '@/staticdata/skills'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { VORole } from './VORole'

/** A bullet. Its `animationId` is a row of "CSVAnimationData"; 0 shows nothing. */
export class VORoleBullet extends VORole {
  static readonly pool = new ObjectPoolItemUtils(VORoleBullet)

  csvSkillData!: CSVSkillTableData
  /** Who fired it. */
  attackTarget!: VORole
  /** That one's id at the time: with another, the record has gone back to its pool. */
  attackerGid = 0
  bornX = 0
  bornY = 0
  /** Along the path, where it aims at a point of it; else -1. */
  distance = -1
  /** What the damage's hooks get of the launch: a trap, a roller, a partner piece. */
  extData: unknown

  override inSkin(animationId: number): number {
    return this.attackTarget.inSkin(animationId)
  }

  override resetToPool(): void {
    this.distance = -1
    this.extData = undefined
    super.resetToPool()
  }
}
