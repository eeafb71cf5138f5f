import { GivenBy } from '../buff/buffTypes'
import { has } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { AuraType } from '../tower/grid'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { carriersOf, give, groupsOf, levelOf, neighboursOf, strip, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Its carriers give their neighbours the buffs p1 to p3. In a group of the second list's heroes, the highest gives
 * them to all members, and the first list's for their number.
 */
export class PveSkillEffectTowerTypeLinkGod extends AbsTowerEffect {
  check(): void {
    const { camp, row, type } = this
    const isOther = (piece: BOTower) => !has(piece.voRole, type)
    for (const piece of unitsOf(camp)) strip(piece, GivenBy.linkGodToNeighbour, GivenBy.linkGodToGroup)
    for (const { voRole: god } of carriersOf(type, unitsOf(camp))) {
      const { p1, p2, p3 } = god.getSkillEffectDataByType(type)!
      for (const neighbour of neighboursOf(god, AuraType.cross).filter(isOther))
        give(neighbour, [p1, p2, p3], god)
    }
    for (const group of groupsOf(camp, row.structIntVec_ext)) {
      const leader = carriersOf(type, group).toSorted((a, b) => levelOf(b) - levelOf(a))[0]?.voRole
      if (!leader) continue
      const { p1, p2, p3, structIntVec } = leader.getSkillEffectDataByType(type)!
      const buffIds = [structIntVec[group.length - 2], row.p1 && p1, row.p2 && p2, row.p3 && p3]
      for (const member of group.filter(isOther)) give(member, buffIds, leader)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeLinkGod, [EffectType.linkGod])
