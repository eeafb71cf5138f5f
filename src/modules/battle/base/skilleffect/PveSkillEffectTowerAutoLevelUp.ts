import { autoLevelup_me } from '../actions/levelUp'
import { Camp } from '../kinds'
import { later } from '../later'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * When the own energy changes and the switch is on, up to p1 heroes are levelled: in the next tick, since what has
 * changed the energy may be a level-up or a merge that isn't over.
 */
export class PveSkillEffectTowerAutoLevelUp extends AbsTowerEffect {
  check(): void {
    const { p1 } = this.row
    if (this.data === Camp.own) later.call(0, () => autoLevelup_me(p1))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerAutoLevelUp, [EffectType.autoLevelUp])
