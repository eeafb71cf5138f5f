import type { VOBattleHero } from '../../vos/VOBattleHero'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { raisePieces } from '../pieces'

/** p1 pieces rise by p2 merge levels whenever its deck hero's skill acts. */
export class PveSkillEffectEquipSelectRandomUpMixLv extends AbsRowEffect {
  check(): unknown {
    raisePieces((this.extData as VOBattleHero).camp, this.row)
    return this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipSelectRandomUpMixLv, [EffectType.equipLevelUpInTime])
