import { CSVSkillEffectTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { PveTowerControl } from '../../base/tower/PveTowerControl'
import type { VOTower } from '../../base/vos/VOTower'
import { type Grant, grantOf, reaches } from '../strength_limit/grants'

/** The effect rows that strength limits give to towers. */
export class VOStrongExtSkillEffectControl {
  static readonly getInstance = single(() => new VOStrongExtSkillEffectControl())

  private readonly grants: Grant[] = []

  addSkillEffect(source: number, id: number, side: number): void {
    const grant = grantOf(source, id, side)
    if (!grant) return
    this.grants.push(grant)
    for (const { voRole } of PveTowerControl.getInstance().getTowerDic().list)
      if (reaches(grant, voRole)) voRole.setSkillEffectMap()
  }

  addSkillEffectToRole(tower: VOTower): void {
    for (const grant of this.grants) {
      if (!reaches(grant, tower)) continue
      dropEffect(tower, grant.tableData.insteadSkillEffect)
      tower.addEffectMapByID(grant.tableData.skillEffect)
    }
  }

  destroy(): void {
    this.grants.length = 0
  }
}

function dropEffect({ skillEffectMap: map }: VOTower, effectId: number): void {
  const row = CSVSkillEffectTableData.getData(effectId)
  if (!row) return
  const left = map.get(row.type)?.filter(one => one !== row)
  if (left?.length) map.set(row.type, left)
  else map.delete(row.type)
}
