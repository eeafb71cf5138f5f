import { AbsTowerEffect } from './AbsTowerEffect'
import { capped, raised } from './amounts'
import { EffectType } from './effectTypes'
import { levelOf, sumOverKin } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** p4 percent more for every merge level of the hero's pieces, up to p2 percent. */
export class PveSkillEffectTowerTypeMixLvAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return raised(this.data, capped(sumOverKin(this.tower, levelOf) * this.row.p4, this.row.p2))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeMixLvAddDamage, [EffectType.damageRateByMergeLevels])
