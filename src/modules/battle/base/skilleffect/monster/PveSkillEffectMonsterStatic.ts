/*
 * Rolls a die from 1 to 100 on a hit and, if it doesn't exceed the chance worked out for the
 * source, adds the buff p1 to the monster that was hit.
 */
import { PveBuffControl } from '../../buff/PveBuffControl'
import { Camp } from '../../kinds'
import { show } from '../../seams/show'
import { SkillParamStructUtils } from '../../utils/SkillParamStructUtils'
import { VOTrainer } from '../../vos/VOTrainer'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { holderOf } from '../pieces'

/** By the chance `structTower`, a hit leaves the buff p1. */
export class PveSkillEffectMonsterStatic extends AbsRowEffect {
  check(): void {
    const { row, source, hurtTarget: monster } = this
    // A trainer keeps a seed for each effect, other sources have one of their own.
    const dice = source instanceof VOTrainer ? source.getRandomSeedByID(this.type) : source.randomSeed
    const draw = dice?.randomMinMaxInt(1, 100) ?? 0
    // At a chance of 30 a draw of 30 still succeeds and 31 fails.
    if (draw > SkillParamStructUtils.getCurrentAttributeByType(row.structTower, source)) return
    const buff = PveBuffControl.getInstance().addBuff(row.p1, holderOf(monster), monster, source)
    if (buff && row.soundID && this.camp === Camp.own) show.sound(row.soundID)
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectMonsterStatic, [EffectType.freeze])
