import { GivenBy } from '../buff/buffTypes'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { give, kinOf, levelOf, strip, switchSkills } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, squareOfPiece } from './pieces'

/**
 * For every p1 morale one of the hero's pieces, the highest first, has the first list's buffs and the skill p3.
 * The others have the second's and p2.
 */
export class PveSkillEffectTowerMixLvNumShapeshift extends AbsTowerEffect {
  check(): void {
    const { p1, p2, p3, structIntVec, structIntVec_ext } = this.row
    const count = Math.floor(playerOfCamp(this.camp).moraleNum / p1)
    const ranked = kinOf(this.tower).toSorted(
      (a, b) => levelOf(b) - levelOf(a) || squareOfPiece(b.voRole) - squareOfPiece(a.voRole),
    )
    for (const [i, piece] of ranked.entries()) {
      strip(piece, GivenBy.moraleForm)
      give(piece, i < count ? structIntVec : structIntVec_ext)
      if (i >= count) switchSkills(piece, [p2], [p3])
      else if (structIntVec.length) switchSkills(piece, [p3], [p2])
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerMixLvNumShapeshift, [EffectType.moraleForm])
