import { AbsSkillEffect } from '../AbsSkillEffect'
import { FLAG_EFFECTS } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** A hero that returns from being recycled keeps its merge level. */
export class PveSkillEffectEquipSetIfShapeshift extends AbsSkillEffect<boolean> {
  check(): boolean {
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipSetIfShapeshift, FLAG_EFFECTS.EquipSetIfShapeshift)
