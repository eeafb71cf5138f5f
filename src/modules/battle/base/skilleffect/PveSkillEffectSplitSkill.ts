import { FindTargetUtils } from '../utils/FindTargetUtils'
import { AbsTowerEffect } from './AbsTowerEffect'
import { fire } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * The listed bullets fly at the first, the second and further monsters. With p1 they begin at the front again when
 * there are too few.
 */
export class PveSkillEffectSplitSkill extends AbsTowerEffect {
  check(): void {
    for (const [i, skillId] of this.row.structIntVec.entries()) {
      const target = FindTargetUtils.skillFindMonsterMinDistanceByIndex(this.camp, i + 1, this.row.p1 !== 0)
      if (target) fire(skillId, this.tower, target.voRole)
    }
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectSplitSkill, [EffectType.splitShot])
