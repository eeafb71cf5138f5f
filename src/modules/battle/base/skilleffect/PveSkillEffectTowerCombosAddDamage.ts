import { AbsTowerEffect } from './AbsTowerEffect'
import { capped, raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** Its strength in percent more for every combo of the camp, of which p1 count at most. */
export class PveSkillEffectTowerCombosAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return raised(this.data, capped(playerOfCamp(this.camp).combosNum, this.row.p1) * this.strength)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerCombosAddDamage, [EffectType.damageRateByCombos])
