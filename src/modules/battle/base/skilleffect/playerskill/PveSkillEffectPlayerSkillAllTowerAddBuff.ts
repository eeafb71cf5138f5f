/*
 * Gives one buff to all pieces on the board, whichever camp set it off. Two effect types share it.
 * No giver is named, so each piece counts as its own.
 */
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { allPieces, giveBuffs } from '../pieces'

/** Every piece of both camps gets the buff p1. */
export class PveSkillEffectPlayerSkillAllTowerAddBuff extends AbsRowEffect {
  check(): void {
    for (const piece of allPieces()) giveBuffs(piece, [this.row.p1])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillAllTowerAddBuff, [
    EffectType.skillBuffsPieces,
    EffectType.duelBuffsPieces,
  ])
