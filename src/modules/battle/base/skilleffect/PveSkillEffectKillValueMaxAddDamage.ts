import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** p2 percent more once the camp has counted p1 kills. */
export class PveSkillEffectKillValueMaxAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const { killValue, mixModalNum } = playerOfCamp(this.camp)
    const { p1, p2 } = this.row
    return killValue + mixModalNum >= p1 ? this.data + Math.floor((this.data * p2) / 100) : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectKillValueMaxAddDamage, [EffectType.damageRateAfterKills])
