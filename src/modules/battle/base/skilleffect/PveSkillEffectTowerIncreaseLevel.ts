import { actsFor } from '../actions/acting'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import { SpKind, SpReason } from '../kinds'
import { AbsTowerEffect } from './AbsTowerEffect'
import { drawWeighted } from './amounts'
import { gainEnergy, showAndTell } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, rebuildPiece } from './pieces'

/**
 * The piece rises by 0, 1, 2 ... levels, by the first list's weights. Each level pays a trained attribute of the
 * hero p4. It gets the buffs p1 to p3, and the second list's for its rise.
 */
export class PveSkillEffectTowerIncreaseLevel extends AbsTowerEffect {
  static override readonly givesEnergy = true

  check(): void {
    const { tower, row, camp } = this
    if (!actsFor(camp)) return
    showAndTell(tower, row.effectID)
    const rise = drawWeighted(row.structIntVec)
    const perLevel = playerOfCamp(camp)
      .getBattleHeroByID(row.p4)
      ?.getTrainDataAttributeByType(row.structTower.paramAttribute)
    gainEnergy(tower, (perLevel ?? 0) * rise, SpReason.risen, SpKind.risen)
    const buffIds = [row.p1, row.p2, row.p3, row.structIntVec_ext[rise]].filter(Boolean)
    const piece = rebuildPiece(tower, { mixLevel: tower.mixData.level + rise })
    PveBuffUtils.addBuffsAndSync(buffIds, piece?.voRole, tower.cloneTower())
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerIncreaseLevel, [EffectType.growsHigher])
