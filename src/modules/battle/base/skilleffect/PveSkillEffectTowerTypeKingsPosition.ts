import { GivenBy } from '../buff/buffTypes'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { carriersOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'
import { favourMarked, inSkinOf, markOnce } from './squareMarks'

/** Marks the listed squares with the bone p2, in the skin of the hero p1. Kings have the second list's buffs there. */
export class PveSkillEffectTowerTypeKingsPosition extends AbsTowerEffect {
  check(): void {
    const { row, camp } = this
    const player = playerOfCamp(camp)
    markOnce(
      player.m_heroKingsPositionList,
      camp,
      row.structIntVec,
      inSkinOf(player.getBattleHeroByID(row.p1), row.p2),
    )
    favourMarked(
      carriersOf(EffectType.kings, unitsOf(camp)),
      player.m_heroKingsPositionList,
      GivenBy.kingsSquares,
      row.structIntVec_ext,
    )
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeKingsPosition, [EffectType.kingsSquares])
