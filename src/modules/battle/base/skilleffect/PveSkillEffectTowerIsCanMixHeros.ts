import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Only the listed heroes may be dropped on its carrier. */
export class PveSkillEffectTowerIsCanMixHeros extends AbsTowerEffect<boolean> {
  check(): boolean {
    return this.row.structIntVec.includes(this.partner.heroID)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerIsCanMixHeros, [EffectType.eatenBy])
