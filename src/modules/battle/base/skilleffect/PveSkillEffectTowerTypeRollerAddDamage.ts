import { VORoller } from '../pathunit/records'
import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** A roller deals p1 percent more for every monster that it has hit before. */
export class PveSkillEffectTowerTypeRollerAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const roller = this.extData
    return roller instanceof VORoller && this.row.p1
      ? raised(this.data, this.row.p1 * roller.monsterNum++)
      : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeRollerAddDamage, [EffectType.damageRateByRollersHits])
