import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** Its strength in percent more for every p1 of the camp's morale. */
export class PveSkillEffectTowerMoraleValueAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return raised(this.data, Math.floor(playerOfCamp(this.camp).moraleNum / this.row.p1) * this.strength)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerMoraleValueAddDamage, [EffectType.damageRateByMorale])
