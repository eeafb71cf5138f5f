import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** Its strength in percent more for every spirit, of which p1 count at most. */
export class PveSkillEffectMagicPillSpiritNumAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return raised(
      Math.trunc(this.data),
      Math.min(playerOfCamp(this.camp).spiritNum, this.row.p1) * this.baseStrength,
    )
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectMagicPillSpiritNumAddDamage, [EffectType.magicPillSpirits])
