import { effects } from '../tower/asking'
import { AbsBurstEffect } from './AbsBurstEffect'
import { Burst, burst, burstLeft, calm } from './burst'
import { EffectType } from './effectTypes'
import { unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** A new berserker bursts for a while, unless the burst of a merge takes over. */
export class PveSkillEffectTowerTypeBerserkerBuild extends AbsBurstEffect {
  check(): void {
    if (this.extData === Burst.goesOn) this.timeLeft = burstLeft(unitOf(this.tower), this.row)
    else if (this.extData === Burst.begins) this.timeLeft = burst(unitOf(this.tower), this.row)
    else {
      calm(unitOf(this.tower), this.row)
      effects().removeSkillEffectByTypeAndCamp(this.type, this.camp)
    }
  }

  protected end(): void {
    calm(unitOf(this.tower), this.row)
    effects().poolSkillEffectByType(this.type, this)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeBerserkerBuild, [EffectType.berserkerWhenBuilt])
