import { chance } from '../chance'
import { effects } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { showAndTell } from './deeds'
import { EffectType } from './effectTypes'
import { levelOf, meanLevel, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { rebuildPiece } from './pieces'

/** When two of the hero merge, p1 pieces below the camp's mean level rise. The listed heroes are left out. */
export class PveSkillEffectTowerMixLowerLvUp extends AbsTowerEffect {
  check(): void {
    const { tower, partner, row } = this
    if (tower.heroID !== partner.heroID) return
    const counted = unitsOf(this.camp).filter(piece => !row.structIntVec.includes(piece.voRole.heroID))
    const mean = meanLevel(counted)
    // The two that merge are about to leave.
    const low = counted.filter(
      piece => levelOf(piece) < mean && piece.voRole !== tower && piece.voRole !== partner,
    )
    const [count, step] = effects().checkByVORole(tower, tower, EffectType.lowerLevelUpSteps, false) || [0, 0]
    for (let left = count || Math.max(1, row.p1); left > 0 && low.length; left--) {
      const [{ voRole: pupil }] = low.splice(chance.randomMinMaxInt(0, low.length - 1), 1)
      showAndTell(pupil, row.effectID, tower)
      rebuildPiece(pupil, { mixLevel: pupil.mixData.level + (step || 1) })
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerMixLowerLvUp, [EffectType.lowestLevelUp])
