import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { isFighting, sumOverKin } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** p2 percent more for each piece of the hero that isn't reading, of which p1 count at most. */
export class PveSkillEffectTowerGuanYuAttackNumAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return raised(this.data, Math.min(sumOverKin(this.tower, isFighting), this.row.p1) * this.row.p2)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerGuanYuAttackNumAddDamage, [EffectType.guanYuDamage])
