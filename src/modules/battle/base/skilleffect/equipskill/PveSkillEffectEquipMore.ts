import { AbsRowEffect } from '../AbsRowEffect'
import { raised } from '../amounts'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/**
 * Of what is counted there is p1 more, and p2 percent on top. Most monsters bring a single trophy, so these add up in parts.
 */
export class PveSkillEffectEquipMore extends AbsRowEffect<number> {
  check(): number {
    const more = raised(this.data + this.row.p1, this.row.p2)
    return this.type === EffectType.equipTrophies ? more : Math.ceil(more)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipMore, [
    EffectType.equipTrophies,
    EffectType.equipKillEnergy,
    EffectType.anubisMoreCounted,
    EffectType.morePieces,
  ])
