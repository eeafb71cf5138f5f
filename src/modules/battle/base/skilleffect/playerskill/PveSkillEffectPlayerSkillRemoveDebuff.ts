/*
 * Takes the harmful buffs off the camp's pieces by way of the buff control. The flash is shown on
 * each piece, whether or not it had anything to remove.
 */
import { PveBuffControl } from '../../buff/PveBuffControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, holderOf, piecesOf } from '../pieces'

/** Frees the camp's pieces of all that harms them. */
export class PveSkillEffectPlayerSkillRemoveDebuff extends AbsRowEffect {
  check(): void {
    for (const piece of piecesOf(this.camp)) {
      PveBuffControl.getInstance().removeAllDeBuff(holderOf(piece))
      flash(piece, this.row.effectID)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillRemoveDebuff, [EffectType.skillCleanses])
