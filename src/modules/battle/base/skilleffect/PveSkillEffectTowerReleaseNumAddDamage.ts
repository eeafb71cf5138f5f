import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** All the camp's pieces deal p2 percent more for every copy that its joker has made, of which p1 count at most. */
export class PveSkillEffectTowerReleaseNumAddDamage extends AbsTowerEffect<number> {
  check(): number {
    return raised(this.data, Math.min(playerOfCamp(this.camp).releaseNum, this.row.p1) * this.row.p2)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerReleaseNumAddDamage, [EffectType.damageRateByReleases])
