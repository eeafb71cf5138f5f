import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** p2 percent more attack for every hero that the camp's kings have eaten, of which p1 count at most. */
export class PveSkillEffectTowerDominateAddAttack extends AbsTowerEffect<number> {
  check(): number {
    return raised(this.data, Math.min(playerOfCamp(this.camp).dominateNum, this.row.p1) * this.row.p2)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerDominateAddAttack, [EffectType.kings])
