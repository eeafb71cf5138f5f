/*
 * Joins the record of a path unit with its states and skill clocks. A unit marked isRemove ignores
 * further state changes, and its skills share one target search for each refresh.
 */
import { CSVSkillTableData } from '@/staticdata/skills'
import { AbsBORole } from '../AbsBORole'
import { FindTargetUtils } from '../utils/FindTargetUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VOPathUnit } from '../vos/VOPathUnit'

/** A trap or a roller: its states, and a clock for each of its skills. */
export abstract class AbsBOPathUnit<VO extends VOPathUnit> extends AbsBORole<VO> {
  protected abstract readonly skillVec: readonly { refresh(elapsedMs: number, inReach: VOMonster): void }[]

  constructor(record: VO) {
    super()
    this.voRole = record
  }

  /** Its end is final. */
  override switchState(type: number): void {
    if (!this.isRemove) super.switchState(type)
  }

  /**
   * Ids without a row drop out: of 11, 12 and 13, with no row for 12, two rows remain. Places in
   * this list can therefore differ from those in skillIdVec.
   */
  protected skillRows(): CSVSkillTableData[] {
    return this.voRole.row.skillIdVec.flatMap(id => CSVSkillTableData.getData(id) ?? [])
  }

  protected refreshSkills(elapsedMs: number): void {
    const { curDistance, row, campId } = this.voRole
    const monster = FindTargetUtils.skillFindMonsterInRangeMinDistance(curDistance, row.radius, campId)
    if (!monster) return
    for (let i = 0; i < this.skillVec.length; i++) this.skillVec[i].refresh(elapsedMs, monster.voRole)
  }
}
