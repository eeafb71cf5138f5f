import { autoLevelup_me } from '../actions/levelUp'
import { Camp } from '../kinds'
import { AbsTowerEffect } from './AbsTowerEffect'
import { MOMENT_EFFECTS } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** When the own energy changes and the switch is on, up to p1 heroes are levelled. */
export class PveSkillEffectTowerAutoLevelUp extends AbsTowerEffect {
  check(): void {
    if (this.data === Camp.own) autoLevelup_me(this.row.p1)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerAutoLevelUp, MOMENT_EFFECTS.TowerAutoLevelUp)
