import { AbsState } from '../../AbsState'
import { RollerState } from '../../kinds'
import type { BORoller } from '../../pathunit/units'

/** It rolls against the monsters, to where they come from. */
export class StateRollerMove extends AbsState<BORoller> {
  override enter(): void {
    this.voRole.animationId = this.voRole.csvRollerAvataTableData.animationIdIdle.right
  }

  override refresh(elapsedMs: number): void {
    const roller = this.voRole
    const { x, y, csvRollerData: row } = roller
    roller.putAt(Math.max(0, roller.curDistance - (row.moveSpeed * elapsedMs) / 1000))
    roller.turnTo(x - roller.x, y - roller.y)
    if (roller.curDistance === 0) this._bo.switchState(RollerState.end)
  }
}
