import { TowerState } from '../../kinds'
import { AbsStateTower } from './AbsStateTower'

/** It waits for its skill clocks; after an attack in the pose for that, if its avatar has one. */
export class StateTowerRest extends AbsStateTower {
  override enter(): void {
    const { animationIdIdle: idle, animationIdAttackEndIdle: afterAttack } = this.voRole.csvHeroAvataTableData
    const hasPose = this._bo.stateType === TowerState.afterAttack && (afterAttack.left || afterAttack.right)
    this.play(hasPose ? afterAttack : idle)
  }
}
