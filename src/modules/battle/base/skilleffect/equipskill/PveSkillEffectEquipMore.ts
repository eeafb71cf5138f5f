import { AbsRowEffect } from '../AbsRowEffect'
import { raised } from '../amounts'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** Of what is counted there is p1 more, and p2 percent on top. */
export class PveSkillEffectEquipMore extends AbsRowEffect<number> {
  check(): number {
    return Math.ceil(raised(this.data + this.row.p1, this.row.p2))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipMore, [
    EffectType.equipTrophies,
    EffectType.equipKillEnergy,
    EffectType.anubisMoreCounted,
    EffectType.morePieces,
  ])
