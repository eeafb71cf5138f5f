import { Camp, SpReason } from '../../kinds'
import { VOPveControl } from '../../vos/VOPveControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** The camp begins with p1 more energy. Its answer keeps later runes from adding theirs. */
export class PveSkillEffectRuneSPInitMore extends AbsRowEffect {
  static override readonly givesEnergy = true

  check(): number {
    const { p1 } = this.row
    const player = playerOfCamp(this.camp)
    player.startSp += p1
    if (this.camp === Camp.own) VOPveControl.getInstance().addPlayerSP(p1, Camp.own, SpReason.start)
    else player.setSP(player.sp + p1)
    return p1
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectRuneSPInitMore, [EffectType.runeEnergyAtStart])
