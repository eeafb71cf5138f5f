import { PvePlayerSkillControl } from '../../playerskill/PvePlayerSkillControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { summonPieces } from '../pieces'

/** Free summons of the weapon's hero. */
export class PveSkillEffectHeroWeaponSummonTower extends AbsRowEffect {
  check(): void {
    for (let left = summonPieces(this.camp, this.row); left > 0 && this.row.effectID; left--)
      PvePlayerSkillControl.getInstance().countSummon(this.camp)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectHeroWeaponSummonTower, [EffectType.weaponSummons])
