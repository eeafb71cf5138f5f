import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { anyDeckHero, flash, piecesOf, rebuildPiece } from '../pieces'

/** Every piece of the hero p1 becomes any hero of the deck. */
export class PveSkillEffectPlayerSkillTowerToOtherTower extends AbsRowEffect {
  check(): void {
    for (const piece of piecesOf(this.camp).filter(one => one.heroID === this.row.p1)) {
      flash(piece, this.row.effectID)
      rebuildPiece(piece, { heroId: anyDeckHero(this.camp) })
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillTowerToOtherTower, [EffectType.skillReplacesHero])
