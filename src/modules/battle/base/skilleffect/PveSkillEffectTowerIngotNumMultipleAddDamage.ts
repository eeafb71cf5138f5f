import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** Its strength in percent more for every p1 ingots, of which p2 count at most. */
export class PveSkillEffectTowerIngotNumMultipleAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const { p1, p2 } = this.row
    return raised(this.data, Math.floor(Math.min(playerOfCamp(this.camp).ingotNum, p2) / p1) * this.strength)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerIngotNumMultipleAddDamage, [
    EffectType.damageRateByIngots,
  ])
