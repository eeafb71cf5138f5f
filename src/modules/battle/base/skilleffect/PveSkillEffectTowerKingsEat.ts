import { showOnBadge } from '../showOnBadge'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { flash, playerOfCamp } from './pieces'

/** In place of a merge: the hero that the king was dropped on is gone, and counts for all the camp's kings. */
export class PveSkillEffectTowerKingsEat extends AbsTowerEffect {
  check(): void {
    const player = playerOfCamp(this.camp)
    player.dominateNum++
    showOnBadge(this.camp, this.tower.heroID, player.dominateNum)
    flash(this.partner, this.row.effectID)
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerKingsEat, [EffectType.kingsEat])
