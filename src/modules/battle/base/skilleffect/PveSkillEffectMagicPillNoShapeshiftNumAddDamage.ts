import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { isPlain, isTransformed, sumOverKin, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * A transformed piece deals its strength in percent more for each plain one of its hero, of which p1 count at
 * most.
 */
export class PveSkillEffectMagicPillNoShapeshiftNumAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const plain = isTransformed(unitOf(this.tower))
      ? Math.min(sumOverKin(this.tower, isPlain), this.row.p1)
      : 0
    return raised(Math.trunc(this.data), plain * this.baseStrength)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectMagicPillNoShapeshiftNumAddDamage, [
    EffectType.magicPillCompany,
  ])
