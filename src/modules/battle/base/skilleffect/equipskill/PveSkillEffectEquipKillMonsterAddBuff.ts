import { chance } from '../../chance'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** By the chance p1, a piece that kills gets the listed buffs. */
export class PveSkillEffectEquipKillMonsterAddBuff extends AbsRowEffect {
  check(): void {
    if (chance.getRandomResultHundred(this.row.p1)) giveBuffs(this.source, this.row.structIntVec)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipKillMonsterAddBuff, [EffectType.equipBuffAtKill])
