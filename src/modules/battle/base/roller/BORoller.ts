import { RollerState } from '../kinds'
import { AbsBOPathUnit } from '../pathunit/AbsBOPathUnit'
import { StateGone } from '../pathunit/StateGone'
import { StatePopIn } from '../pathunit/StatePopIn'
import { DURATION } from '../rules'
import type { VORoller } from '../vos/VORoller'
import { RollerSkillRefresh } from './RollerSkillRefresh'
import { StateRollerMove } from './state/StateRollerMove'

/** Rolls the path backwards, and hits each monster once. */
export class BORoller extends AbsBOPathUnit<VORoller> {
  protected readonly states = {
    [RollerState.start]: new StatePopIn(this, DURATION.rollerStart, RollerState.move),
    [RollerState.move]: new StateRollerMove(this),
    [RollerState.end]: new StateGone(this),
  }
  protected readonly skillVec: readonly RollerSkillRefresh[] = this.skillRows().map(
    skill => new RollerSkillRefresh(this, skill),
  )

  override refresh(elapsedMs: number): void {
    super.refresh(elapsedMs)
    this.refreshSkills(elapsedMs)
  }
}
