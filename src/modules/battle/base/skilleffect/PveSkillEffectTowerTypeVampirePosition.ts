import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { carriersOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'
import { markOnce, marksUnder } from './squareMarks'

/** Marks the listed squares with the bone p2. Only there do its carriers have the skill p1. */
export class PveSkillEffectTowerTypeVampirePosition extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp, type } = this
    const marks = playerOfCamp(camp).m_heroVampirerPositionList
    markOnce(marks, camp, row.structIntVec, tower.inSkin(row.p2))
    if (!marks.length) return
    for (const piece of carriersOf(type, unitsOf(camp)))
      piece.setSkillEnable(piece.voRole.getSkillEffectDataByType(type)!.p1, marksUnder(marks, piece) > 0)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeVampirePosition, [EffectType.vampireSquares])
