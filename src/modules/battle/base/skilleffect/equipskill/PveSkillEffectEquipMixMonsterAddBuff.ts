import { FindTargetUtils } from '../../utils/FindTargetUtils'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** At a merge, p1 times any monster gets the listed buffs. */
export class PveSkillEffectEquipMixMonsterAddBuff extends AbsRowEffect {
  check(): void {
    for (let i = 0; i < this.row.p1; i++) {
      const monster = FindTargetUtils.skillFindMonsterRandom(this.source)
      if (monster) giveBuffs(monster.voRole, this.row.structIntVec, this.source)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipMixMonsterAddBuff, [EffectType.equipBuffMonsterAtMerge])
