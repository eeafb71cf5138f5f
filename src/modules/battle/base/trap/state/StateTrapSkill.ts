/*
 * On entry it moves a fired trap straight on, so the trap never lingers in this state.
 */
import { AbsState } from '../../AbsState'
import { TrapState } from '../../kinds'
import type { BOTrap } from '../../pathunit/units'

/** It has fired. */
export class StateTrapSkill extends AbsState<BOTrap> {
  override enter(): void {
    this._bo.switchState(this.voRole.csvTrapData.disappear ? TrapState.die : TrapState.rest)
  }
}
