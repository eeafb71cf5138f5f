import { show } from '../seams/show'
import { showOnBadge } from '../showOnBadge'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { allUnits, battle, give, unitsOf } from './families'
import { gather, gathered } from './gathering'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Every merge adds its tower parameter to all pieces, under the source p3. Once p1 is gathered they get the buff
 * p2 instead.
 */
export class PveSkillEffectTowerTypeMixAddExtAttribute extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp } = this
    if (gathered(row.p3, tower.homeaway) >= row.p1) {
      const giver = tower.cloneTower()
      for (const piece of battle().isBattleMod() ? unitsOf(camp) : allUnits()) give(piece, [row.p2], giver)
      return
    }
    gather(row.p3, tower, row.structTower)
    showOnBadge(camp, tower.heroID, gathered(row.p3, tower.homeaway))
    if (row.effectID) show.boneAtSquare(tower.m_voTowerPosition, tower.inSkin(row.effectID))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeMixAddExtAttribute, [EffectType.extraAtMerge])
