/*
 * Lays one buff on the camp's monsters that can already be attacked, with the effect's source as
 * giver. Those still being born are left out and don't get it later from this call.
 */
import { isTower } from '../../vos/roleKinds'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { walkersOn } from '../monsters'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, giveBuffs } from '../pieces'

/** At a merge, every monster of the camp gets the buff p1. */
export class PveSkillEffectMonsterAllBuffFromMix extends AbsRowEffect {
  check(): boolean {
    const { p1, effectID } = this.row
    for (const monster of walkersOn(this.camp)) giveBuffs(monster, [p1], this.source)
    // `hurtTarget` need not be a piece, and only a piece has a square to flash on.
    if (isTower(this.hurtTarget)) flash(this.hurtTarget, effectID)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectMonsterAllBuffFromMix, [EffectType.buffAllMonstersAtMerge])
