import { DURATION } from '../../rules'
import { EffectType } from '../../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../skilleffect/PveSkillEffectControl'
import { AbsStateTower } from './AbsStateTower'

/** The movement of an attack. What it releases, and when, is its skill clock's matter. */
export class StateTowerAttack extends AbsStateTower {
  override enter(): void {
    const tower = this.voRole
    tower.isInvalidAnimationId = true
    this.play(tower.csvHeroAvataTableData.animationIdAttack)
    this.timeLeft = DURATION.towerAttack / tower.skillSpeedPercent
  }

  protected override finish(): void {
    PveSkillEffectControl.getInstance().checkByVORole(
      this.voRole,
      this.voRole,
      EffectType.buffAfterAttack,
      false,
    )
    this._bo.endAttack()
  }
}
