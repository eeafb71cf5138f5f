import { GivenBy } from '../buff/buffTypes'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { buffs, carriersOf, give, groupsOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Pieces of the second list's heroes that stand side by side, with a wheel among them, get the first list's buff
 * for their number, from two.
 */
export class PveSkillEffectTowerTypeWheel extends AbsTowerEffect {
  check(): void {
    const { camp, row } = this
    for (const piece of unitsOf(camp)) buffs().removeBuffEffect(piece, GivenBy.wheel)
    for (const group of groupsOf(camp, row.structIntVec_ext))
      if (carriersOf(this.type, group).length)
        for (const member of group) give(member, [row.structIntVec[group.length - 2]])
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerTypeWheel, [EffectType.wheel])
