import { BuffType } from '../../buff/buffTypes'
import { drawSome } from '../../utils/drawSome'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn, giveToldBuffs, highestFirst, piecesOf } from '../pieces'

const HIGHEST = 1
/** The `effectType` of the shields that this gives. */
const SKILL_SHIELD = 44

/** p1 pieces without its shield get the listed buffs: with a p2 of 1 the highest, else any. */
export class PveSkillEffectPlayerSkillTowerMixLvAddBuff extends AbsRowEffect {
  check(): void {
    const { p1, p2, structIntVec } = this.row
    const bare = piecesOf(this.camp).filter(piece => !buffsOn(piece, BuffType.shield, 0, SKILL_SHIELD))
    giveToldBuffs(
      this.camp,
      p2 === HIGHEST ? bare.sort(highestFirst).slice(0, p1) : drawSome(bare, p1),
      structIntVec,
    )
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillTowerMixLvAddBuff, [EffectType.skillBuffsByLevel])
