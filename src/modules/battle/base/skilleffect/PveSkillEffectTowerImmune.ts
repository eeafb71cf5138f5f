import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** No boss can lock, change or destroy the piece. */
export class PveSkillEffectTowerImmune extends AbsTowerEffect<boolean> {
  check(): boolean {
    return true
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerImmune, [EffectType.immune])
