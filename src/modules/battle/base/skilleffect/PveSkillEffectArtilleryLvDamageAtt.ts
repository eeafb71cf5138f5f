import { AbsTowerEffect } from './AbsTowerEffect'
import { AMOUNT_EFFECTS } from './effectTypes'
import { playerOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Adds p4 for each rank of the camp's artillery, the first too. */
export class PveSkillEffectArtilleryLvDamageAtt extends AbsTowerEffect<number> {
  check(): number {
    return this.data + this.row.p4 * (playerOf(this.camp).artilleryExp.getCueLevel() + 1)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectArtilleryLvDamageAtt, AMOUNT_EFFECTS.ArtilleryLvDamageAtt)
