import { GivenBy } from '../buff/buffTypes'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { carriersOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'
import { favourMarked, markOnce } from './squareMarks'

/** Marks the listed squares with the bone p2. Berserkers have the buff p1 there. */
export class PveSkillEffectTowerTypeBerserkerPosition extends AbsTowerEffect {
  check(): void {
    const { row, camp } = this
    const marks = playerOfCamp(camp).m_heroBerserkerPositionList
    markOnce(marks, camp, row.structIntVec, row.p2)
    favourMarked(carriersOf(EffectType.berserkerAtMerge, unitsOf(camp)), marks, GivenBy.berserkerSquares, [
      row.p1,
    ])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeBerserkerPosition, [EffectType.berserkerSquares])
