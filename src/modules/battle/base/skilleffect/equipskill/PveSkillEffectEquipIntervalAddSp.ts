import { SpReason } from '../../kinds'
import type { VOBattleHero } from '../../vos/VOBattleHero'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { changeEnergy } from '../pieces'

/** p1 energy whenever its deck hero's timed skill acts. */
export class PveSkillEffectEquipIntervalAddSp extends AbsRowEffect {
  static override readonly givesEnergy = true

  check(): unknown {
    changeEnergy((this.extData as VOBattleHero).camp, this.row.p1, SpReason.interval)
    return this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipIntervalAddSp, [EffectType.equipEnergyInTime])
