import { AbsSkillEffect } from '../AbsSkillEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** A hero that returns from being recycled keeps its merge level. */
export class PveSkillEffectEquipSetIfShapeshift extends AbsSkillEffect<boolean> {
  check(): boolean {
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipSetIfShapeshift, [EffectType.equipKeepsLevel])
