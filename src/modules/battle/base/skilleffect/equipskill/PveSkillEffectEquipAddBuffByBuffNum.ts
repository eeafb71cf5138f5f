import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn, giveBuffs } from '../pieces'

/** The p3-th buff of type p1 and effect type p2 brings the listed ones. */
export class PveSkillEffectEquipAddBuffByBuffNum extends AbsRowEffect {
  check(): unknown {
    const { p1, p2, p3, structIntVec } = this.row
    if (this.data === p1 && this.extData === p2 && buffsOn(this.source, p1, 0, p2) === p3)
      giveBuffs(this.source, structIntVec)
    return this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipAddBuffByBuffNum, [EffectType.equipBuffAtBuffCount])
