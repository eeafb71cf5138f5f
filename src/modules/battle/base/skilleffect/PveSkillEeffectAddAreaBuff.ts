import { GivenBy } from '../buff/buffTypes'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { carriersOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'
import { favourMarked, inSkinOf, markOnce, marksUnder } from './squareMarks'

/**
 * Marks the listed squares with the bone p2, in the skin of the hero p4. Where one of its carriers stands the mark
 * is p3, and the piece has the second list's buffs.
 */
export class PveSkillEeffectAddAreaBuff extends AbsTowerEffect {
  check(): void {
    const { camp, row } = this
    const player = playerOfCamp(camp)
    const hero = player.getBattleHeroByID(row.p4)
    const marks = player.m_heroLichKingPositionList
    const family = carriersOf(this.type, unitsOf(camp))
    markOnce(marks, camp, row.structIntVec, inSkinOf(hero, row.p2))
    favourMarked(family, marks, GivenBy.lichKingSquares, row.structIntVec_ext)
    for (const mark of marks) {
      const boneID = inSkinOf(hero, family.some(piece => marksUnder([mark], piece)) ? row.p3 : row.p2)
      if (boneID === mark.boneID) continue
      mark.boneID = boneID
      mark.resetUIEffect()
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEeffectAddAreaBuff, [EffectType.lichKingSquares])
