/*
 * Waits out the delay that the base class sets in `check`, then rebuilds a copy of the tower.
 */
import { effects } from '../tower/asking'
import { AbsReturnEffect } from './AbsReturnEffect'
import { EffectType } from './effectTypes'
import { isBoardOpen } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { rebuildPiece } from './pieces'

/** The piece that was merged away comes back on its square, p1 levels higher. */
export class PveSkillEffecTowerSourceChangeLv extends AbsReturnEffect {
  protected act(): void {
    const tower = this.tower.cloneTower()
    if (isBoardOpen()) rebuildPiece(tower, { mixLevel: tower.mixData.level + this.row.p1 })
    // Needed on a closed board too: without it `act` would run again every tick and the square
    // would stay awaited.
    effects().poolSkillEffectByType(this.type, this)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffecTowerSourceChangeLv, [EffectType.draggedComesBack])
