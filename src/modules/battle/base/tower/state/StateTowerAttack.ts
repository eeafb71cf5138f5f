import { TowerState } from '../../kinds'
import { DURATION } from '../../rules'
import { PveSkillEffectControl } from '../../skilleffect/PveSkillEffectControl'
import { AbsStateTower } from './AbsStateTower'

const ATTACK_DONE = 1040

/** The movement of an attack. What it releases, and when, is its skill clock's matter. */
export class StateTowerAttack extends AbsStateTower {
  override enter(): void {
    const tower = this.voRole
    tower.isInvalidAnimationId = true
    this.play(tower.csvHeroAvataTableData.animationIdAttack)
    this.timeLeft = DURATION.towerAttack / tower.skillSpeedPercent
  }

  protected override finish(): void {
    PveSkillEffectControl.getInstance().checkByVORole(this.voRole, this.voRole, ATTACK_DONE, false)
    this._bo.switchState(TowerState.afterAttack)
  }
}
