import { game } from '@/modules/utils/game'
import { CSVSkillTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { RoleType } from '../../base/kinds'
import type { BOTower } from '../../base/tower/BOTower'
import { PveTowerControl } from '../../base/tower/PveTowerControl'
import { PveTrainerControl } from '../../base/trainer/PveTrainerControl'
import type { VOTrainer } from '../../base/vos/VOTrainer'
import { type Grant, grantOf, reaches } from '../strength_limit/grants'

/** The skills that strength limits give to towers and trainers. */
export class VOStrongExtSkillControl {
  static readonly getInstance = single(() => new VOStrongExtSkillControl())

  readonly m_skillExtVec: Grant[] = []

  addSkill(source: number, id: number, side: number): void {
    const grant = grantOf(source, id, side)
    const skillId = grant?.tableData.skill
    if (!grant || !skillId) return
    if (!CSVSkillTableData.getData(skillId)) return void game.hintError(`CSVSkillTableData：Error.${skillId}`)
    this.m_skillExtVec.push(grant)
    for (const tower of PveTowerControl.getInstance().getTowerDic().list) teach(grant, tower)
    if (grant.tableData.roleTypeLimit !== RoleType.trainer) return
    for (const trainer of PveTrainerControl.getInstance().getTrainerDic())
      if (reaches(grant, trainer.voRole)) trainer.addSkillByID(skillId)
  }

  removeSkill(skillId: number): void {
    const at = this.m_skillExtVec.findIndex(grant => grant.tableData.skill === skillId)
    if (at < 0) return
    this.m_skillExtVec.splice(at, 1)
    for (const tower of PveTowerControl.getInstance().getTowerDic().list) tower.removeSkillByID(skillId)
  }

  setExtSkill(tower: BOTower): void {
    for (const grant of this.m_skillExtVec) teach(grant, tower)
  }

  setExtSkillByTrainer(record: VOTrainer): void {
    const trainer = PveTrainerControl.getInstance().getTrainerByCamp(record.campId)
    for (const grant of this.m_skillExtVec)
      if (reaches(grant, record)) trainer?.addSkillByID(grant.tableData.skill)
  }

  destroy(): void {
    this.m_skillExtVec.length = 0
  }
}

function teach(grant: Grant, tower: BOTower): void {
  if (reaches(grant, tower.voRole)) tower.insteadSkill(grant.tableData.skill, grant.tableData.insteadSkill)
}
