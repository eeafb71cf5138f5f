import { GivenBy } from '../buff/buffTypes'
import { AbsTowerEffect } from './AbsTowerEffect'
import { entryUpTo } from './amounts'
import { EffectType } from './effectTypes'
import { give, strip, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Every piece gets the first list's buff for the number of pieces; those of the heroes p1 to p3 also the second
 * list's for their own number.
 */
export class PveSkillEffectTowerLinkNumAddDamage extends AbsTowerEffect {
  check(): void {
    const { p1, p2, p3, structIntVec, structIntVec_ext } = this.row
    const pieces = unitsOf(this.camp)
    const linked = pieces.filter(piece => [p1, p2, p3].includes(piece.voRole.heroID))
    for (const piece of pieces) {
      strip(piece, GivenBy.linkGodBuff)
      // All are its gifts, so that they go with it.
      give(piece, [entryUpTo(structIntVec, pieces.length)], this.tower)
      if (linked.includes(piece)) give(piece, [entryUpTo(structIntVec_ext, linked.length)], this.tower)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerLinkNumAddDamage, [EffectType.linkGodBuff])
