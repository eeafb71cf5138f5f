import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** Skills of the element p1 have p2 percent more shield break. */
export class PveSkillEffectTrainerElmentAddShieldBreak extends AbsRowEffect<number> {
  check(): number {
    const value = Math.trunc(this.data)
    return this.extData === this.row.p1 ? value + Math.floor((value * this.row.p2) / 100) : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerElmentAddShieldBreak, [EffectType.trainerShieldBreak])
