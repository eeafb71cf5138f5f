import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { kinOf, setSecondForm } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** While the hero has no more than p3 pieces, they are in their second form, with the second list's buffs. */
export class PveSkillEffectTowerOxDemon extends AbsTowerEffect {
  check(): void {
    const { tower, row } = this
    setSecondForm(tower, this.type, kinOf(tower).length <= row.p3, row.structIntVec_ext)
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerOxDemon, [EffectType.oxDemon])
