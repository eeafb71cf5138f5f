import type { IPoolObject } from '@/common/pool/IPoolObject'
import { CSVSkillTableData, CSVSkillTimesTableData } from '@/staticdata/skills'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'

/** An entry in a unit's list of skills. */
export class VOSkill implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(VOSkill)

  skillId = 0

  /** From the pool; nothing for a skill without a row. */
  static of(skillId: number): VOSkill | undefined {
    if (!CSVSkillTableData.getData(skillId)) return undefined
    const skill = VOSkill.pool.getObj()
    skill.skillId = skillId
    return skill
  }

  getRealSkillId(): number {
    return this.skillId
  }

  getCSVSkillData(): CSVSkillTableData | undefined {
    return CSVSkillTableData.getData(this.skillId)
  }

  getTimesData(): CSVSkillTimesTableData | undefined {
    return CSVSkillTimesTableData.getData(this.skillId)
  }

  resetToPool(): void {
    this.skillId = 0
  }
}
