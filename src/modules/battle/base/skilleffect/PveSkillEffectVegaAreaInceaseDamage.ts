import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { standsOnBuff } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** On a square with the buff p1 the damage grows by its strength, as a share of 1. */
export class PveSkillEffectVegaAreaInceaseDamage extends AbsTowerEffect<number> {
  check(): number {
    return standsOnBuff(this.tower, this.row.p1) ? this.data * (1 + this.strength) : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectVegaAreaInceaseDamage, [EffectType.vegaSquareDamage])
