import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { kinOf, setSecondForm } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * While the number of the hero's pieces is in the first list, they are in their second form, with the second
 * list's buffs.
 */
export class PveSkillEffectTowerTypeSun extends AbsTowerEffect {
  check(): void {
    const { tower, row } = this
    setSecondForm(tower, this.type, row.structIntVec.includes(kinOf(tower).length), row.structIntVec_ext)
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerTypeSun, [EffectType.sun])
