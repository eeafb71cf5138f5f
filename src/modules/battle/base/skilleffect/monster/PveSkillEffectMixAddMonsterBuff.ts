import { CAMPS } from '../../kinds'
import { show } from '../../seams/show'
import { FindTargetUtils } from '../../utils/FindTargetUtils'
import type { VOTower } from '../../vos/VOTower'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** At a merge, the leading monsters of both paths get the buffs p1 and p2. */
export class PveSkillEffectMixAddMonsterBuff extends AbsRowEffect<unknown, VOTower> {
  check(): void {
    const { p1, p2, structIntVec, effectID } = this.row
    const giver = this.source.cloneTower()
    for (const buffId of [p1, p2].filter(Boolean))
      for (let round = 0; round < (structIntVec[0] || 1); round++)
        for (const camp of CAMPS) {
          const monster = FindTargetUtils.skillFindMonsterMinDistanceAndNobuff(camp, buffId)?.voRole
          if (!monster) continue
          giveBuffs(monster, [buffId], giver)
          // Both clients run this, so neither needs to be told.
          if (effectID) show.boneEffect(monster, effectID, giver)
        }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectMixAddMonsterBuff, [EffectType.buffFrontMonsterAtMerge])
