import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { levelOf, sumOverKin } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** p2 percent more once the hero's pieces have p1 merge levels together. */
export class PveSkillEffectTowerMixLvAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return sumOverKin(this.tower, levelOf) >= this.row.p1 ? raised(this.data, this.row.p2) : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerMixLvAddDamage, [EffectType.damageRateAtMergeLevels])
