import { PveRollerControl } from '../../pathunit/controls'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** Sends the roller p1. */
export class PveSkillEffectTrainerAddRoller extends AbsRowEffect {
  check(): boolean {
    PveRollerControl.getInstance().send(this.source, this.row.p1)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerAddRoller, [EffectType.trainerRolls])
