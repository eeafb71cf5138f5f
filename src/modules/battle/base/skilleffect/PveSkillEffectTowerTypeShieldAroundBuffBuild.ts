import { AuraType } from '../tower/grid'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { buffs, give, neighboursOf, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Frees its neighbours of harmful buffs, with a p1 of 1 all eight, and gives them and itself the listed ones. In a merge it
 * acts where the two come together.
 */
export class PveSkillEffectTowerTypeShieldAroundBuffBuild extends AbsTowerEffect {
  check(): void {
    const { tower, partner, row } = this
    const giver = tower.cloneTower()
    for (const neighbour of neighboursOf(partner, row.p1 === 1 ? AuraType.ring : AuraType.cross)) {
      buffs().removeAllDeBuff(neighbour)
      give(neighbour, row.structIntVec, giver)
    }
    give(unitOf(partner), row.structIntVec)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeShieldAroundBuffBuild, [
    EffectType.shieldsAroundAtMerge,
    EffectType.shieldsAroundWhenBuilt,
  ])
