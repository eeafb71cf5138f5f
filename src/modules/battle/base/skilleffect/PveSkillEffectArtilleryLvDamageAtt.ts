import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** Adds p4 for each rank of the camp's artillery, the first too. */
export class PveSkillEffectArtilleryLvDamageAtt extends AbsTowerEffect<number> {
  check(): number {
    return this.data + this.row.p4 * (playerOfCamp(this.camp).artilleryExp.getCueLevel() + 1)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectArtilleryLvDamageAtt, [EffectType.artilleryRank])
