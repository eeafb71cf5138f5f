import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs, piecesOf } from '../pieces'

/** After the player skill, the trainer and all its pieces get the buff p1. */
export class PveSkillEffectTrainerReleaseGemSkillAddBuff extends AbsRowEffect {
  check(): boolean {
    for (const role of [this.source, ...piecesOf(this.camp)]) giveBuffs(role, [this.row.p1])
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerReleaseGemSkillAddBuff, [EffectType.trainerBuffAtSkill])
