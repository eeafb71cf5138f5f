import { TICK_MS } from '../rules'
import { effects, run } from '../tower/asking'
import { AbsBurstEffect } from './AbsBurstEffect'
import { Burst, burst, burstLeft, calm } from './burst'
import { EffectType } from './effectTypes'
import { carriersOf, unitOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * A merge sends all the camp's berserkers into their burst; a new piece begins calm. Its row needs
 * `removeSourceRetain`.
 */
export class PveSkillEffectTowerTypeBerserker extends AbsBurstEffect {
  check(): void {
    const { camp, row, type } = this
    if (!this.extData) {
      calm(unitOf(this.tower), row)
      return
    }
    effects().removeSkillEffectByTypeAndCamp(type, camp)
    for (const piece of carriersOf(type, unitsOf(camp))) {
      run(piece.voRole, [EffectType.berserkerWhenBuilt], false, Burst.ends)
      this.timeLeft = Math.max(this.timeLeft, burst(piece, row))
    }
  }

  /** Who has come meanwhile rages on. */
  protected end(): void {
    for (const piece of carriersOf(this.type, unitsOf(this.camp)))
      if (burstLeft(piece, this.row) <= TICK_MS) calm(piece, this.row)
    effects().poolSkillEffectByType(this.type, this)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeBerserker, [EffectType.berserkerAtMerge])
