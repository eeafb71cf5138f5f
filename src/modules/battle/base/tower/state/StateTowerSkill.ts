/*
 * Shows a skill's animation for a fixed time, then returns the tower to rest.
 */
import { TowerState } from '../../kinds'
import { DURATION } from '../../rules'
import { AbsStateTower } from './AbsStateTower'

/** The movement of a skill that is no attack. */
export class StateTowerSkill extends AbsStateTower {
  override enter(): void {
    this._bo.noteSkillShown()
    this.voRole.isInvalidAnimationId = true
    this.play(this.voRole.csvHeroAvataTableData.animationIdSkill)
    // Unlike the attack's time, this one is not divided by `skillSpeedPercent`.
    this.timeLeft = DURATION.towerSkill
  }

  protected override finish(): void {
    this._bo.switchState(TowerState.rest)
  }
}
