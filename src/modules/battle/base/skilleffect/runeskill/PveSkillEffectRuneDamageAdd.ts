import type { VOTower } from '../../vos/VOTower'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/**
 * A new piece of merge level p2 to p3 gets the buff p1. It comes from the rune and not from the piece, which would else keep
 * it when it gains a star. It answers 0, so that every rune is asked.
 */
export class PveSkillEffectRuneDamageAdd extends AbsRowEffect {
  check(): number {
    const { p1, p2, p3 } = this.row
    const piece = this.extData as VOTower
    if (piece.mixData.level >= p2 && piece.mixData.level <= p3) giveBuffs(piece, [p1], this.source)
    return 0
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectRuneDamageAdd, [EffectType.runeBuffWhenBuilt])
