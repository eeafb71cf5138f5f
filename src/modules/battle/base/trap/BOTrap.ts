import { AbsState } from '../AbsState'
import { TrapState } from '../kinds'
import { AbsBOPathUnit } from '../pathunit/AbsBOPathUnit'
import { StateGone } from '../pathunit/StateGone'
import { StatePopIn } from '../pathunit/StatePopIn'
import { DURATION } from '../rules'
import type { VOTrap } from '../vos/VOTrap'
import { StateTrapSkill } from './state/StateTrapSkill'
import { TrapSkillRefresh } from './TrapSkillRefresh'

/** Lies on the path for a time, and fires at what passes. */
export class BOTrap extends AbsBOPathUnit<VOTrap> {
  protected readonly states = {
    [TrapState.rest]: new AbsState(this),
    [TrapState.born]: new StatePopIn(this, DURATION.trapBorn, TrapState.rest),
    [TrapState.skill]: new StateTrapSkill(this),
    [TrapState.die]: new StateGone(this),
  }
  protected readonly skillVec: readonly TrapSkillRefresh[] = this.skillRows().map(
    skill => new TrapSkillRefresh(this, skill),
  )

  /** A shot that is due in its last tick is still fired. */
  override refresh(elapsedMs: number): void {
    super.refresh(elapsedMs)
    this.voRole.lifeTime -= elapsedMs
    if (this.voRole.lifeTime <= 0) this.switchState(TrapState.die)
    this.refreshSkills(elapsedMs)
  }
}
